import { spokenIntroduction } from "../writing/listening";
import { introduction } from "../writing/reading";

/** What each half and each part of the test begins with. */
export const introductions = {
  listening: spokenIntroduction(
    "LISTENING TEST",
    "Welcome to the listening test. It has four parts. After each recording there is a short pause for your answer.",
  ),
  part1: spokenIntroduction(
    "PART 1",
    "You will see a picture and hear four statements about it. Choose the statement that describes the picture best. The statements are not printed.",
  ),
  part2: spokenIntroduction(
    "PART 2",
    "You will hear a question and three responses. Choose the response that answers the question. Neither the question nor the responses are printed.",
  ),
  part3: spokenIntroduction(
    "PART 3",
    "You will hear conversations between two people. After each conversation, answer three questions about it.",
  ),
  part4: spokenIntroduction(
    "PART 4",
    "You will hear a talk given by one speaker. After the talk, answer three questions about it.",
  ),
  reading: introduction(
    "READING TEST",
    "This is the reading test. It has three parts. Work through them in any order, and use the time that is left to check your answers.",
  ),
  part5: introduction(
    "PART 5",
    "A word or phrase is missing in each sentence. Choose the best answer to complete it.",
  ),
  part6: introduction(
    "PART 6",
    "Words, phrases or whole sentences are missing in the text. Touch a blank and choose the best answer.",
  ),
  part7: introduction(
    "PART 7",
    "Read each text or pair of texts, and answer the questions about it.",
  ),
};
