/*
 * Builds the window in which a person picks an account, from the list or by typing a name and an
 * e-mail. The script posts the choice, receives an idToken, hands it by postMessage to the window
 * that opened this one and closes. A refused choice shows the reason and leaves the window open.
 */
import {html, raw} from 'hono/html';
import {page} from './page';

const people = [
  {name: 'Marta Gil', email: 'marta.gil@example.com'},
  {name: 'Pedro Sosa', email: 'pedro.sosa@example.com'},
];

interface Chooser {
  provider: string;
  providerName: string;
  /** The page that asked and is told. */
  origin: string;
}

/**
 * The answer is read as JSON before its status is checked, so a refusal must be JSON too, with the
 * reason in message. new URL cuts origin down to what postMessage compares, and throws while the
 * page is being built if it can't be parsed.
 */
const script = ({provider, origin}: Chooser) =>
  raw(`<script>
  const choose = async (name, email) => {
    const answer = await fetch('/identity/chooser', {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: JSON.stringify({provider: '${provider}', name, email}),
    });
    const {idToken, message: reason} = await answer.json();
    if (!answer.ok) return alert(reason);
    const message = {type: 'account-chosen', provider: '${provider}', idToken, name, email};
    opener?.postMessage(message, '${new URL(origin).origin}');
    close();
  };
  document.querySelectorAll('button[data-email]').forEach((button) => {
    button.onclick = () => choose(button.dataset.name, button.dataset.email);
  });
  document.querySelector('form').onsubmit = (event) => {
    event.preventDefault();
    const {name, email} = Object.fromEntries(new FormData(event.target));
    choose(name, email);
  };
</script>`);

/**
 * The script comes last because it looks up the buttons and the form as soon as it runs.
 */
export const accountChooser = (chooser: Chooser) =>
  page(
    `${chooser.providerName} account`,
    html`<h1>Choose a ${chooser.providerName} account</h1>
      ${people.map(
        ({name, email}) =>
          html`<p>
            <button data-name="${name}" data-email="${email}">${name}<br /><small>${email}</small></button>
          </p>`,
      )}
      <form>
        <h2>Another account</h2>
        <p><input name="name" aria-label="Name" placeholder="Name" required /></p>
        <p><input name="email" type="email" aria-label="E-mail" placeholder="E-mail" required /></p>
        <button>Continue</button>
      </form>
      ${script(chooser)}`,
  );
