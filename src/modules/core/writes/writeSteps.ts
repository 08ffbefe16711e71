import {hashKey, type QueryClient} from '@tanstack/react-query';
import {isGone, isRefused, readChangedMeanwhile, readStatus} from '@/modules/core/http/readStatus';
import {sendUnderKey} from '@/modules/core/http/writeKey';
import {showInLists, toListed} from '@/modules/core/query/showInLists';
import type {StaleAfter} from '@/modules/core/query/staleFamilies';
import {getUUID} from '@/modules/core/utils/getUUID';
import {apiWritesRepository} from './apiWritesRepository';
import {bringUpToDate, findReplaced, overlay, type NewerVersion} from './changedFields';
import {openWrites} from './openWrites';

type Send<Answer> = (key: string) => Promise<Answer>;

interface CreateOptions<Stored> {
  /**
   * The record as it is to be stored, for one that others can see by then: what they have changed stays, and what they
   * have deleted is created anew.
   */
  body?: object;
  /**
   * Brings what an earlier try has stored to the values of now; gives false when that can't be done. `was` has what this
   * replaces of the `body` of that try, as in the change of any other record.
   */
  change?: (stored: Stored, key: string, was?: object) => unknown;
  /** Removes what an earlier try has stored, where it can't be changed, so that it is created anew. */
  remove?: (stored: Stored, key: string) => Promise<unknown>;
}

/** A body that also says what its changes replace, so that the back end keeps what others have changed since. */
export type ChangedBody<Body> = Body & {was: object};

interface Change<Body> {
  /** The record as the user saw it before he changed anything, written like the body. */
  before: object;
  after: Body;
  /**
   * What fields of the body say, for the user who is told that somebody else has changed them. Without it those of them
   * are named that are texts.
   */
  describe?: (fields: Partial<NoInfer<Body>>) => (string | null | undefined)[];
}

/** Somebody else has changed the same fields since the user saw them; nothing is stored. */
export class ChangedMeanwhile extends Error {
  name = 'ChangedMeanwhile';
  constructor(
    readonly values: string[],
    options: ErrorOptions,
  ) {
    super('Somebody else has changed this meanwhile', options);
  }
}

/** What one hook writes, as the write of another can take it in. */
export interface Write<Typed, Answer> {
  /** Gives nothing when it failed, or when an earlier press was still running. */
  (typed: Typed): Promise<Answer | undefined>;
  asStep(typed: Typed, steps: WriteSteps): Promise<Answer>;
}

/** The requests of a write. Each has a name of its own, by which the next press finds what became of it. */
export interface WriteSteps {
  /** For a record that must not be stored twice. */
  create<Stored>(name: string, send: Send<Stored>, options?: CreateOptions<Stored>): Promise<Stored>;
  /**
   * For a record that others may be changing too. Pressed again, it compares with what is known by then. With an `id` in
   * `after`, lists show the change at once.
   */
  change<Body extends object, Answer>(
    name: string,
    change: Change<Body>,
    send: (body: ChangedBody<Body>, key: string) => Promise<Answer>,
  ): Promise<Answer>;
  /** For what may be sent again with other values, such as an upload. */
  update<Answer>(name: string, send: Send<Answer>): Promise<Answer>;
  /** A record that is gone already counts as removed. */
  remove(name: string, send: Send<unknown>): Promise<void>;
  /** Makes the write of another hook a part of this one. */
  run<Typed, Answer>(write: Write<Typed, Answer>, typed: Typed): Promise<Answer>;
  /** The same steps, done again only when these values change; otherwise all that was typed counts. */
  for(values: unknown): WriteSteps;
  refresh(write: StaleAfter): void;
}

interface Outcome {
  answer: unknown;
  /** What was typed for it. */
  values: string;
  /** What was created by it. */
  body?: object;
}

interface PerformOptions {
  /** Brings what is stored to other values. */
  change?: (stored: Outcome, key: string) => Promise<Outcome | undefined>;
  values?: string;
  body?: object;
}

interface Request {
  key: string;
  values: string;
  send: Send<Outcome | undefined>;
  /** Only the back end can say by now whether it was stored. */
  isClosing?: boolean;
}

interface Step {
  stored?: Outcome;
  /** The request that got no clear answer. */
  open?: Request;
}

const listTexts = (fields: object) => Object.values(fields).filter((value) => typeof value === 'string');

/** Where nothing tells whether the values are the same, they count as changed, which loses nothing. */
function describe(values: unknown) {
  try {
    return values === undefined ? getUUID() : hashKey([values]);
  } catch {
    return getUUID();
  }
}

async function send(step: Step, request: Request) {
  step.open = request;
  openWrites.add(request.key);
  try {
    step.stored = await sendUnderKey(request.key, request.send);
  } catch (error) {
    if (isRefused(error)) end(step, request);
    throw error;
  }
  end(step, request);
}

function end(step: Step, {key}: Request) {
  step.open = undefined;
  openWrites.remove(key);
}

/** Sends the open request again or, once other values are wanted, sees to it that it can't arrive late. */
async function settle(step: Step, open: Request, values: string) {
  open.isClosing ||= open.values !== values;
  if (open.isClosing) {
    const {stored} = await apiWritesRepository.close(open.key);
    if (!stored) {
      step.open = undefined;
      return;
    }
  }
  // What is stored already only gives its answer.
  await send(step, open);
}

/** What the presses on one form have done so far. */
export function createWriteMemory(queryClient: QueryClient) {
  const steps = new Map<string, Step>();
  const stale = new Set<StaleAfter>();
  /** The names of the steps that create something. */
  const creations = new Set<string>();
  /** What is known of the changed records since the user saw them. */
  const newerVersions = new Map<string, NewerVersion>();

  async function sendChange<Body extends object, Answer>(
    name: string,
    {before, after, describe: describeFields = listTexts}: Change<Body>,
    sendBody: (body: ChangedBody<Body>) => Promise<Answer>,
  ) {
    const known = bringUpToDate(before, newerVersions.get(name));
    try {
      const answer = await sendBody({...after, was: findReplaced(after, known, before)});
      newerVersions.set(name, {seen: before, now: {...known, ...after}});
      // A form that opens from a list of before would take this for somebody else's change.
      stale.forEach((write) => showInLists(write, toListed(after), queryClient));
      return answer;
    } catch (error) {
      const now = readChangedMeanwhile(error);
      if (!now) throw error;
      newerVersions.set(name, {seen: before, now: overlay(known, now)});
      const values = describeFields(now as Partial<Body>);
      throw new ChangedMeanwhile(values.filter(Boolean) as string[], {cause: error});
    }
  }

  /** The steps of one press. */
  function begin(typed: unknown) {
    const begun = new Set<string>();
    let isFirstVersion = false;

    function open(name: string) {
      if (begun.has(name)) throw new Error(`Two steps of this write are called "${name}"`);
      begun.add(name);
      const step = steps.get(name) ?? {};
      steps.set(name, step);
      return step;
    }

    function createSteps(stepValues: unknown): WriteSteps {
      const ownValues = describe(stepValues);

      async function perform<Answer>(
        name: string,
        sendNew: Send<Answer>,
        {change, values = ownValues, body}: PerformOptions = {},
      ) {
        const step = open(name);
        const request = (sendRequest: Request['send']) => send(step, {key: getUUID(), values, send: sendRequest});

        if (step.open) await settle(step, step.open, values);
        const {stored} = step;
        // What has a body somebody else may have changed or deleted since.
        if (stored && change && (body || stored.values !== values)) await request((key) => change(stored, key));
        if (!step.stored) await request(async (key) => ({answer: await sendNew(key), values, body}));
        isFirstVersion ||= step.stored?.values !== values;
        return step.stored?.answer as Answer;
      }

      /** For what other values can simply be sent for again. */
      function repeat<Answer>(name: string, sendAgain: Send<Answer>, body?: object) {
        const values = body ? describe(body) : ownValues;
        async function change(stored: Outcome, key: string) {
          const answer = await sendAgain(key);
          // Unchanged, it was only sent to find out whether the record still says so.
          return stored.values === values ? stored : {answer, values};
        }
        return perform(name, sendAgain, {change, values, body});
      }

      const ownSteps: WriteSteps = {
        create<Stored>(name: string, sendNew: Send<Stored>, {change, remove, body}: CreateOptions<Stored> = {}) {
          creations.add(name);
          if (!change && !remove) return perform(name, sendNew);

          async function changeStored(stored: Outcome, key: string) {
            const answer = stored.answer as Stored;
            // The body also has what nobody typed, such as the time of this press.
            const isCorrected = stored.values !== ownValues;
            const replaced = body && stored.body && findReplaced(body, stored.body);
            try {
              if (change && (await change(answer, key, isCorrected ? replaced : {})) !== false) {
                return isCorrected ? {answer, values: ownValues, body} : stored;
              }
              if (!remove) return stored;
              await remove(answer, key);
              return undefined;
            } catch (error) {
              // Somebody else may have changed it first.
              if (readStatus(error) === 403 || readChangedMeanwhile(error)) return stored;
              // Somebody else has deleted it since.
              if (isGone(error)) return undefined;
              throw error;
            }
          }
          return perform(name, sendNew, {change: changeStored, body});
        },
        change: (name, change, sendBody) =>
          repeat(name, (key) => sendChange(name, change, (body) => sendBody(body, key)), change.after),
        update: (name, sendAgain) => repeat(name, sendAgain),
        remove: (name, sendRemoval) =>
          ownSteps.update(name, async (key) => {
            await sendRemoval(key).catch((error) => {
              if (!isGone(error)) throw error;
            });
          }),
        run: (write, part) => write.asStep(part, ownSteps),
        for: createSteps,
        refresh: (write) => void stale.add(write),
      };
      return ownSteps;
    }

    return {steps: createSteps(typed), keptFirstVersion: () => isFirstVersion};
  }

  return {
    begin,
    stale,
    isEmpty: () => [...steps.values()].every((step) => !step.open && !step.stored),
    hasCreated: () => [...creations].some((name) => steps.get(name)?.stored),
    /** Gives the keys of the requests whose fate is unknown. */
    forget() {
      const keys = [...steps.values()].flatMap((step) => step.open?.key ?? []);
      steps.clear();
      return keys;
    },
  };
}
