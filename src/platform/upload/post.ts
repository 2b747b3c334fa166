/** However large it is, a form may take its time as long as it gets on. */
const longestStandstill = 60_000;

/** Answers what the server says in JSON, whatever its HTTP code. */
export const post = (address: string, form: FormData) =>
  new Promise<unknown>((answered, failed) => {
    const request = new XMLHttpRequest();
    let limit: ReturnType<typeof setTimeout> | undefined;
    const moved = () => {
      clearTimeout(limit);
      limit = setTimeout(() => request.abort(), longestStandstill);
    };
    request.upload.onprogress = moved;
    request.onprogress = moved;
    request.onloadend = () => {
      clearTimeout(limit);
      try {
        answered(JSON.parse(request.responseText));
      } catch {
        failed(new Error("The form got no readable answer"));
      }
    };
    request.open("POST", address);
    request.send(form);
    moved();
  });
