import {
  ACTIONS,
  DRAWABLES,
  STYLE_RULES,
  type ViewAction,
  type ViewNode,
} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import {viewSchema} from '@/legacy-microfrontends/Wallet/views/viewSchema';

/** Lists what the app would not understand of a view. */
export function checkView(view: unknown) {
  const problems: string[] = [];
  const report = (kind: string, name: unknown) => problems.push(`unknown ${kind} ${JSON.stringify(name)}`);

  const checkNode = ({type, props, style = [], children = []}: ViewNode) => {
    if (!DRAWABLES.has(type)) report('component', type);
    for (const [rule] of style) if (!STYLE_RULES.includes(rule)) report('style rule', rule);
    checkValue(props);
    for (const child of children) {
      if (typeof child === 'object' && 'type' in child) checkNode(child);
      else checkValue(child);
    }
  };
  const checkAction = ({action, args}: ViewAction) => {
    if (!ACTIONS.includes(action)) report('action', action);
    checkValue(args);
  };
  const markers: Record<string, (content: never) => void> = {
    $native: () => {},
    $arg: () => {},
    $props: checkValue,
    $component: (name: string) => void (DRAWABLES.has(name) || report('component', name)),
    $node: checkNode,
    $render: checkNode,
    $do: (actions: ViewAction[]) => actions.forEach(checkAction),
  };
  function checkValue(value: unknown): void {
    if (typeof value !== 'object' || value === null) return;
    for (const [name, member] of Object.entries(value)) {
      if (!name.startsWith('$')) checkValue(member);
      else if (Object.hasOwn(markers, name)) markers[name]!(member as never);
      else report('marker', name);
    }
  }

  checkNode(viewSchema.parse(view));
  return problems;
}
