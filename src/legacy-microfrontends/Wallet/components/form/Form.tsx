import type {ComponentType} from 'react';
import {FormProvider, useForm, useFormContext} from 'react-hook-form';
import {Box, type BoxProps} from '../foundations/Box';

export function Form(props: BoxProps) {
  const form = useForm({mode: 'all'});

  return (
    <FormProvider {...form}>
      <Box {...props} />
    </FormProvider>
  );
}

/** Lets a part of a form stand alone as well: it then has a form to itself. */
export function inForm<Props extends object>(Part: ComponentType<Props>) {
  return function FormPart(props: Props) {
    const hasForm = useFormContext() !== null;
    if (hasForm) return <Part {...props} />;

    return (
      <Form>
        <Part {...props} />
      </Form>
    );
  };
}
