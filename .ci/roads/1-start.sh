# From the logos to the title, a choice or two, and out again.
open_window
check "the window shows the publisher's logo" comes_to_show logo
check "the title follows by itself" comes_to_show languages
press Return
check "a choice is taken from the keyboard" comes_to_show title
press Up Return
check "Quit ends the program" ends_with 0
check "the log holds neither errors nor warnings" log_is_clean
