import {useMutation, useQueryClient, type MutationKey} from '@tanstack/react-query';
import {t} from 'i18next';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {isGone, isRefused, isRightMissing, isTooLong, isUnanswered} from '@/modules/core/http/readStatus';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import {showInLists, type ListedRecord} from '@/modules/core/query/showInLists';
import {refreshAfter, type StaleAfter} from '@/modules/core/query/staleFamilies';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {describeMissingRight} from '@/modules/core/toast/usePermissionsToast';
import {ToastType, useToastStore, type ToastState} from '@/modules/core/toast/useToast';
import {closeWrites, tellOfStored} from './closeWrites';
import {useOnePress} from './useOnePress';
import {ChangedMeanwhile, createWriteMemory, type Write, type WriteSteps} from './writeSteps';

type Message = string | {title: string; description?: string; duration?: number};

interface WriteOptions<Typed, Answer> {
  /**
   * Sends each request as a step. `typed` has to hold all that the user entered or chose: pressed again with the same,
   * a request without an answer goes out as it was.
   */
  run: (typed: Typed, steps: WriteSteps) => Promise<Answer>;
  /** A row of `staleFamilies`: the lists to fetch again. */
  refreshes: StaleAfter | ((typed: Typed) => StaleAfter);
  /** What these lists show at once, before they come in anew. A `change` needs it only where they have it otherwise. */
  shows?: (answer: Answer, typed: Typed) => ListedRecord;
  successToast?: Message | ((answer: Answer, typed: Typed) => Message | undefined);
  /** For what `describeFailure` has no words of its own for. */
  failureToast?: Message | ((error: unknown) => Message | undefined);
  /** Leaves the form, say, which then asks nothing. Like the two below, it is skipped when the user has left by himself. */
  onSuccess?: (answer: Answer, typed: Typed) => void;
  /** In place of `onSuccess` when an earlier version is stored and can't be changed, which a toast has said. */
  onAlreadyStored?: (answer: Answer, typed: Typed) => void;
  onFailure?: (error: unknown) => unknown;
  mutationKey?: MutationKey;
  /** How often it tries again by itself, unless it was refused. */
  retries?: number;
}

/** Who signs in next is told nothing of what the last one wrote. */
let endedSessions = 0;
onSessionEnd(() => void (endedSessions += 1));

function showToast(type: ToastType, message?: Message) {
  if (!message) return undefined;
  useToastStore.getState().showToast({type, ...(typeof message === 'string' ? {title: message} : message)});
  return useToastStore.getState().toast;
}

/** What is said alike in all forms, or else the form's own message. */
function describeFailure(error: unknown, message: Message): Message {
  if (isUnanswered(error)) {
    const {title} = typeof message === 'string' ? {title: message} : message;
    return {title, description: t('commons.withoutInter.subtitle')};
  }
  if (isRightMissing(error)) return describeMissingRight();
  if (isGone(error)) return {title: t('writes.gone'), description: t('writes.deletedMeanwhile')};
  if (isTooLong(error)) return {title: t('writes.tooLong'), description: t('writes.shorten')};
  if (!(error instanceof ChangedMeanwhile)) return message;
  const values = error.values.join(', ');
  const description = values ? t('writes.nowSays', {values}) : t('writes.pressAgain');
  return {title: t('writes.changedMeanwhile'), description};
}

/**
 * For every write that starts with a press. It takes one press at a time, and a lost answer neither loses nor doubles
 * anything: the next press finishes what the last one began, with the values that are typed by then.
 */
export function useWrite<Typed = void, Answer = void>({
  run,
  refreshes,
  shows,
  successToast,
  failureToast,
  onSuccess,
  onAlreadyStored = onSuccess,
  onFailure,
  mutationKey,
  retries = 0,
}: WriteOptions<Typed, Answer>) {
  const queryClient = useQueryClient();
  const {onePress, isBusy} = useOnePress();
  const [memory] = useState(() => createWriteMemory(queryClient));
  const [hasFailed, setHasFailed] = useState(false);
  const form = useRef<{isOpen: boolean; isWriting: boolean; failure?: ToastState}>({isOpen: true, isWriting: false});

  const asStep = async (typed: Typed, steps: WriteSteps) => {
    const stale = typeof refreshes === 'function' ? refreshes(typed) : refreshes;
    steps.refresh(stale);
    const answer = await run(typed, steps);
    if (shows) showInLists(stale, shows(answer, typed), queryClient);
    return answer;
  };

  const {mutateAsync, isSuccess, isError, error} = useMutation({
    mutationKey,
    retry: (failures, reason) => failures < retries && !isRefused(reason),
    networkMode: 'always',
    mutationFn: async (typed: Typed) => {
      const {steps, keptFirstVersion} = memory.begin(typed);
      const answer = await asStep(typed, steps);
      return {answer, isFirstVersion: keptFirstVersion()};
    },
  });

  const refresh = () => memory.stale.forEach((write) => refreshAfter(write, queryClient));

  const closeOpenRequests = async (isStored = false) => {
    const hasStored = await closeWrites(memory.forget(), queryClient);
    if (!isStored && !hasStored) return;
    refresh();
    tellOfStored();
  };

  const giveUp = () => closeOpenRequests(memory.hasCreated());

  const handleFailure = (failure: unknown) => {
    const isOutdated = isGone(failure) || failure instanceof ChangedMeanwhile;
    if (isOutdated || !isRefused(failure) || !memory.isEmpty()) refresh();
    const message = typeof failureToast === 'function' ? failureToast(failure) : failureToast;
    form.current.failure = showToast(ToastType.danger, message && describeFailure(failure, message));
    if (form.current.isOpen) return onFailure?.(failure);
    return giveUp();
  };

  /** What the last try has said would contradict the next one. */
  const takeBackFailure = () => {
    const {toast, hideToast} = useToastStore.getState();
    if (toast === form.current.failure) hideToast();
  };

  const writeOnce = async (typed: Typed) => {
    form.current.isWriting = true;
    takeBackFailure();
    const session = endedSessions;
    const result = await mutateAsync(typed).catch((failure) => ({failure}));
    form.current.isWriting = false;
    setHasFailed('failure' in result);
    if (session !== endedSessions) return undefined;
    if ('failure' in result) {
      await handleFailure(result.failure);
      return undefined;
    }

    const {answer, isFirstVersion} = result;
    refresh();
    void closeOpenRequests();
    if (isFirstVersion) {
      showToast(ToastType.warn, {title: t('writes.firstVersion'), description: t('writes.changesMissing')});
    } else {
      showToast(ToastType.success, typeof successToast === 'function' ? successToast(answer, typed) : successToast);
    }
    const goOn = isFirstVersion ? onAlreadyStored : onSuccess;
    if (form.current.isOpen) programmaticNavigation.run(() => goOn?.(answer, typed));
    return answer;
  };

  const leave = useEffectEvent(() => {
    form.current.isOpen = false;
    // A write that still runs sees to it when it has ended.
    if (!form.current.isWriting) void giveUp();
  });
  useEffect(() => {
    form.current.isOpen = true;
    return () => leave();
  }, []);

  const write: Write<Typed, Answer> = (typed) => onePress(() => writeOnce(typed));
  write.asStep = asStep;

  return {
    write,
    isWriting: isBusy,
    isSuccess,
    isError,
    error,
    /**
     * Something may be stored all the same. A form can be saved again then, also when it holds the old values. Unlike
     * `isError` it stays while the next try runs.
     */
    hasFailed,
  };
}
