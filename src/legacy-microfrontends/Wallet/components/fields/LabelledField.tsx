/*
 * Stacks the texts that go with a field around the control given as children: the label row with
 * its star, the helper line, the control, then the error. Select and TextInput hand their text
 * props through to it and so share one layout, while FormRadioGroupField takes just FieldError for
 * its message. A disabled field changes the colours of label, star and helper, but not that of the
 * error.
 */
import {joinSpoken} from 'native-ui-kit/typography/spokenState';
import {useAnnouncement} from 'native-ui-kit/typography/useAnnouncement';
import type {ReactNode} from 'react';
import {Box, Row, type BoxProps} from '../foundations/Box';
import {Text, type TextProps} from '../foundations/Text';

export interface FieldTexts {
  label?: string;
  /** A line between the label and the field. */
  helper?: string;
  /**
   * An empty string, false, null and undefined all draw no error line, so the outcome of a check
   * can be passed as it is.
   */
  error?: string | false | null;
  required?: boolean;
  labelProps?: TextProps;
  helperProps?: TextProps;
  errorProps?: TextProps;
  containerProps?: BoxProps;
}

interface LabelledFieldProps extends FieldTexts {
  isDisabled: boolean;
  children: ReactNode;
}

/** The texts around a field. */
export function LabelledField({
  label,
  helper,
  error,
  required,
  labelProps,
  helperProps,
  errorProps,
  containerProps,
  isDisabled,
  children,
}: LabelledFieldProps) {
  // With required but no label the row still appears and holds the star. The caller's text props
  // are spread last, so they win over the colour for the disabled state.
  return (
    <Box {...containerProps}>
      {label || required ? (
        <Row margin={{bottom: 'xxs'}}>
          <Text.Sm bold wrap color={isDisabled ? 'neutrals.700' : 'neutrals.900'} {...labelProps}>
            {label}
          </Text.Sm>
          {required && (
            <Text.Sm bold margin={{left: 'xxs'}} color={isDisabled ? 'neutrals.700' : 'semantic.danger.500'}>
              *
            </Text.Sm>
          )}
        </Row>
      ) : null}
      {helper ? (
        <Text.Sm margin={{bottom: 'xxs'}} color={isDisabled ? 'neutrals.700' : 'neutrals.800'} {...helperProps}>
          {helper}
        </Text.Sm>
      ) : null}
      {children}
      {error ? <FieldError {...errorProps}>{error}</FieldError> : null}
    </Box>
  );
}

/**
 * Calls a hook, so it has to be rendered as an element: called as a plain function behind the
 * error condition above, it would change the number of hooks between renders.
 */
export const FieldError = (props: TextProps) => (
  <Text.Xs
    {...useAnnouncement(joinSpoken(props.children))}
    margin={{top: 'xxs'}}
    color="semantic.danger.500"
    {...props}
  />
);
