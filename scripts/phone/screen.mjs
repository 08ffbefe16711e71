/** A screen without pixels: it keeps what React draws, and tells React what the user does there. */
export function createScreen() {
  const told = new Set();
  let drawn = [];
  let tellReact;
  let touchCount = 0;

  const copy = (node, props) => ({...node, props: {...node.props, ...props}, children: [...node.children]});
  const copyAlone = (node, props) => ({...copy(node, props), children: []});

  // React asks for these by name.
  const viewManager = {
    createNode: (tag, view, root, props, owner) => ({tag, view, props: {...props}, owner, children: []}),
    cloneNode: copy,
    cloneNodeWithNewProps: copy,
    cloneNodeWithNewChildren: (node) => copyAlone(node),
    cloneNodeWithNewChildrenAndProps: copyAlone,
    appendChild: (parent, child) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(root, nodes) {
      drawn = nodes;
      listNodes().forEach(tellFreeArea);
    },
    registerEventHandler: (handler) => (tellReact = handler),
    unstable_getCurrentEventPriority: () => viewManager.unstable_DiscreteEventPriority,
    unstable_DiscreteEventPriority: 2,
    unstable_DefaultEventPriority: 32,
  };

  /** The app draws its pages once it knows how much of the screen is free. */
  function tellFreeArea(node) {
    if (node.view !== 'RNCSafeAreaProvider' || told.has(node.tag)) return;
    told.add(node.tag);
    const insets = {top: 24, bottom: 48, left: 0, right: 0};
    send(node, 'topInsetsChange', {insets, frame: {x: 0, y: 0, width: 360, height: 780}});
  }

  const send = (node, event, details) => setImmediate(() => tellReact(node.owner, event, details));

  /** Presses with a finger, each time at another place unless one is given. */
  function touch(node, point = {pageX: 100 * ++touchCount, pageY: 0, identifier: 0, timestamp: performance.now()}) {
    send(node, 'topTouchStart', {...point, touches: [point], changedTouches: [point]});
    send(node, 'topTouchEnd', {...point, touches: [], changedTouches: [point]});
    return point;
  }

  /** Everything that isn't hidden from the user, from back to front. */
  const listNodes = (nodes = drawn) =>
    nodes.flatMap((node) => (isHidden(node) ? [] : [node, ...listNodes(node.children)]));
  const isHidden = ({props}) => props.importantForAccessibility === 'no-hide-descendants';

  const readText = ({props, children}) => props.text ?? children.map(readText).join('');
  const readName = (node) => node.props.accessibilityLabel ?? readText(node);

  /** An open modal covers everything behind it. */
  function listReachable() {
    const nodes = listNodes();
    const modal = nodes.findLast(({view}) => /Modal/.test(view));
    return modal ? listNodes([modal]) : nodes;
  }

  async function find(what, fits) {
    const end = Date.now() + 60_000;
    while (Date.now() < end) {
      const node = listReachable().findLast(fits);
      if (node) return node;
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    const texts = listReachable().filter(isText).map(readText);
    throw new Error(`${what} doesn't appear. On the screen: ${texts.join(' | ')}`);
  }

  const isText = ({view}) => view === 'RCTText';
  const isField = ({view}) => /TextInput/.test(view);
  const isReady = ({props}) => props.accessible && !props.accessibilityState?.disabled;
  const findButton = (name) => find(`The button ${name}`, (node) => isReady(node) && name.test(readName(node)));

  return {
    viewManager,
    see: (text) => find(`The text ${text}`, (node) => isText(node) && text.test(readText(node))),
    press: async (name) => touch(await findButton(name)),
    /** A double press, whose second half meets what the first one has opened. */
    async pressTwice(name, below) {
      const first = touch(await findButton(name));
      touch(await findButton(below), {...first, timestamp: first.timestamp + 200});
    },
    async type(name, text) {
      const field = await find(`The field ${name}`, (node) => isField(node) && name.test(readName(node)));
      send(field, 'topChange', {text, eventCount: 1});
    },
  };
}
