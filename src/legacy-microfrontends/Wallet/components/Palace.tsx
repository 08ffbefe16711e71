/*
 * Shows a string or a number as bullets, with a text button beside it that swaps the bullets for
 * the real characters and back. The choice is local state, so a fresh mount hides them again.
 */
import {useState} from 'react';
import {Row} from './foundations/Box';
import {Text} from './foundations/Text';
import {Touchable} from './foundations/Touchable';

/** An access code, masked until the user asks to see it. */
export function Palace({children}: {children?: unknown}) {
  const [isShown, setIsShown] = useState(false);
  // Other children count as an empty code; 1234 becomes four bullets.
  const code = typeof children === 'string' || typeof children === 'number' ? String(children) : '';

  return (
    <Row align="center">
      <Text bold aria-label={isShown ? undefined : 'Oculta'}>
        {isShown ? code : '•'.repeat(code.length)}
      </Text>
      <Touchable
        padding="xs"
        margin={{left: 'xs'}}
        hitSlop={8}
        aria-label={isShown ? 'Ocultar clave' : 'Ver clave'}
        onPress={() => setIsShown(!isShown)}
      >
        <Text.Sm bold color="semantic.info.500">
          {isShown ? 'Ocultar' : 'Ver'}
        </Text.Sm>
      </Touchable>
    </Row>
  );
}
