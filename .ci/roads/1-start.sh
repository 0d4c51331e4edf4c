# From the logos to the title, to the doorstep of a new game, and out again.
check "the program opens its window" open_window
check "the first launch asks for the language" comes_to_show languages
press Return
check "the title opens its menu at once for whoever is in a hurry" skip_to_title
# A day there passes in little more than a minute, and the picture was painted by daylight.
check "and shows the mere" within 120 shows title 0.1
press Return
check "a new game asks how hard it shall be" comes_to_show difficulty
press Down
check "a difficulty is chosen from the keyboard" comes_to_show difficulty-hard
press Escape
check "Escape leads back to the title" skip_to_title
press Up Return
check "Quit ends the program" ends_with 0
check "the log holds neither errors nor warnings" log_is_clean
