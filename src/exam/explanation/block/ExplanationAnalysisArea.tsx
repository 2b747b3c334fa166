import { Fragment } from "react";
import type { ExplanationContent } from "@/data/client/examQuestions";
import { VideoTag } from "@/shared/video/VideoTag";
import { QuestionPicture } from "../../questions/QuestionPicture";
import { Html } from "./Html";

/** Why an answer is right: a text, or blocks with a video, a picture and a text. */
export function ExplanationAnalysisArea({ content }: { content?: ExplanationContent }) {
  if (!content) return null;
  if (typeof content === "string") return <Html html={content} />;

  return content.map(({ video_url, image_url, text }, index) => (
    <Fragment key={index}>
      {video_url ? <VideoTag videoUrl={video_url} /> : null}
      {image_url ? <QuestionPicture uri={image_url} /> : null}
      {text ? <Html html={text} /> : null}
    </Fragment>
  ));
}
