# From the logos to the title, to the doorstep of a new game, and out again.
open_window
check "the window shows the publisher's logo" comes_to_show logo
check "the first launch asks for the language" comes_to_show languages
press Return Return
check "the title shows the mere, and its menu at once for whoever is in a hurry" comes_to_show title 0.1
press Up Return
check "a new game asks how hard it shall be" comes_to_show difficulty
press Down
check "a difficulty is chosen from the keyboard" comes_to_show difficulty-hard
press Escape
sleep 1
press Return Down Down Return
check "Quit ends the program" ends_with 0
check "the log holds neither errors nor warnings" log_is_clean
