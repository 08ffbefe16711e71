/*
 * Turns the tree of layout nodes into elements. `renderNodes` goes down the tree, asks
 * `findSection` for the component of each node and passes the drawn `blocks` to it as children.
 * The top-level nodes are drawn one by one, each in a `ScreenBoundary` of its own with nothing as
 * its fallback.
 */
import {Fragment, type ReactNode} from 'react';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {ScreenBoundary} from '@/modules/core/navigation/ScreenBoundary';
import {useHomeWalkthroughWasShown} from '@/modules/HomeV2/hooks/useHomeWalkthroughWasShown';
import {useSDUIHome} from '@/modules/HomeV2/SDUIHomeContext';
import {findSection} from '@/modules/HomeV2/sections/findSection';
import type {HomeSection} from '@/modules/HomeV2/types';
import {useIsFeatureOnboardingEnabled} from '@/modules/Onboarding/hooks/useIsFeatureOnboardingEnabled';
import {loadLater} from './loadLater';

/**
 * Has to stay outside the component: `loadLater` returns a new component type on each call, so a
 * call during render would mount the modal anew each time.
 */
const ModalDirection = loadLater(() => import('@/modules/HomeV2/modals/ModalDirection'), 'ModalDirection');

/** Draws the layout as the home service sends it. */
export function SDUIHomeManager() {
  const {data} = useSDUIHome().SDUIHomeResponse;
  const {isConnected} = useInternetConnection();
  const {homeWalkthroughWasShown} = useHomeWalkthroughWasShown();
  const {isFeatureOnboardingEnabled} = useIsFeatureOnboardingEnabled();

  return (
    <>
      {data.map((node, index) => (
        <ScreenBoundary key={`${node.id}-${index}`} name={node.id} fallback={null}>
          {renderNodes([node], isConnected)}
        </ScreenBoundary>
      ))}
      {(isFeatureOnboardingEnabled || homeWalkthroughWasShown) && <ModalDirection />}
    </>
  );
}

/** A node of a kind that this version doesn't know shows only what is in it. */
const renderNodes = (nodes: HomeSection[], isConnected: boolean): ReactNode =>
  nodes.map((node, index) => {
    const {id, data, offlineSupport, blocks} = node;
    // The index keeps siblings apart whose ids are equal or empty: two nodes with the id "" get
    // "-0" and "-1".
    const key = `${id}-${index}`;
    const Section = findSection(node);
    // Null `blocks` end the descent and are passed on as null children.
    const children = blocks && renderNodes(blocks, isConnected);
    // The fragment carries the key without adding a view, so the children lie in the layout as if
    // they stood there themselves.
    if (!Section) return <Fragment key={key}>{children}</Fragment>;
    return (
      <Section key={key} id={id} data={data} isConnected={isConnected} offlineSupport={offlineSupport}>
        {children}
      </Section>
    );
  });
