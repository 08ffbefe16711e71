import {isRecord} from '@/modules/core/utils/isRecord';
import type {HomeSection} from '@/modules/HomeV2/types';

/** The nodes of an answer, without what is none. */
export const readSections = (nodes: unknown[]): HomeSection[] =>
  nodes.filter(isRecord).map(({id, uiType, offlineSupport, data, blocks}) => ({
    id: String(id ?? ''),
    uiType: String(uiType ?? ''),
    offlineSupport: offlineSupport === true,
    data: isRecord(data) ? data : {},
    blocks: Array.isArray(blocks) ? readSections(blocks) : null,
  }));
