# From the logos to the title, a choice or two, and out again.
open_window
sleep 1
check "the window shows the studio's logo" shows_a_picture logo 20
sleep 9
check "the title follows by itself" shows_a_picture title 4
press Return
photograph chosen
check "a choice is taken from the keyboard" pictures_differ title chosen
press Down Down Return
check "Quit ends the program" has_ended
check "the log holds no error" log_is_clean
