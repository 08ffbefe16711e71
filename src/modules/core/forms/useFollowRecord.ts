import {useEffectEvent, useLayoutEffect, useRef} from 'react';
import type {DefaultValues, FieldValues, Path, UseFormReturn} from 'react-hook-form';
import {isChanged} from './isChanged';

/** Each field has to be there, also where it may be empty: one that isn't would be emptied by the next change. */
export type WholeRecord<Values> = {[Name in keyof Required<Values>]: Values[Name]};

interface FollowOptions<Values extends FieldValues, Output> {
  form: Pick<UseFormReturn<Values, unknown, Output>, 'formState' | 'getValues' | 'setValue' | 'reset' | 'trigger'>;
  /** The record as it is known by now; absent in the form of a new one. */
  record?: WholeRecord<Values>;
  /** Fields that say one thing together: once one of them is changed, all stay. */
  groups?: Path<Values>[][];
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * A form opens with what the device remembers of a record, which may have been changed on another phone since. As the
 * fresh record comes in, the fields that nobody has touched show it. For the others the default stays what the user saw
 * before: that is what the change replaces. Gives the defaults.
 */
export function useFollowRecord<Values extends FieldValues, Output>({
  form: {formState, getValues, setValue, reset, trigger},
  record,
  groups = [],
}: FollowOptions<Values, Output>) {
  const {defaultValues, isSubmitting} = formState;
  const recordText = JSON.stringify(record);
  /** What the last try to save held. */
  const sent = useRef<Values>(undefined);

  const follow = useEffectEvent(() => {
    if (isSubmitting) sent.current = getValues();
    if (!record || isSubmitting || isSame(record, defaultValues)) return;
    // What a lost try has stored may come in after the user has typed the old value again.
    const isTakenBack = (name: Path<Values>) =>
      sent.current !== undefined &&
      isChanged({[name]: getValues(name)}, sent.current) &&
      !isChanged({[name]: record[name]}, sent.current);
    const isTouched = (name: Path<Values>) => isChanged({[name]: getValues(name)}, defaultValues) || isTakenBack(name);
    const isKept = (name: Path<Values>) => (groups.find((group) => group.includes(name)) ?? [name]).some(isTouched);

    const names = Object.keys(record) as Path<Values>[];
    const kept = names.filter(isKept);
    const followed = names.filter((name) => !kept.includes(name) && !isSame(getValues(name), record[name]));
    followed.forEach((name) => setValue(name, record[name]));
    const seen = Object.fromEntries(kept.map((name) => [name, defaultValues?.[name]]));
    reset({...record, ...seen} as DefaultValues<Values>, {keepValues: true, keepErrors: true});
    // Only now: a reset drops what is still being judged.
    void trigger(followed);
  });
  // Before the old values are seen.
  useLayoutEffect(() => follow(), [recordText, isSubmitting]);

  return defaultValues as Values;
}
