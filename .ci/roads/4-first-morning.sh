# What a stranger sees first: a new game from its first words to the first talk, a save, the title, and in again.
open_window
within 20 shows languages
press Return Return
within 20 shows title 0.1
press Up Return
within 20 shows difficulty
press Return
check "a new game begins with being woken up" comes_to_show up-parcel 0.01
# For a moment it looks so in the middle of the talk, too.
read_on() { press Return; shows loft-first 0.01 && sleep 1 && shows loft-first 0.01; }
check "after a few words one is free to go" within 60 read_on
press Left Left
check "a few steps lead to Ma Tully" comes_to_show loft 0.01
press Up Return
check "who has something to say" comes_to_show ma 0.01
press Return
check "and stops when she has said it" comes_to_show loft-up 0.01
press Escape
sleep 1
press Up Up Up Return
sleep 1
press Return
sleep 1
press Down Down Return Up Return
check "she saves, and is back at the title" comes_to_show title-white
within 20 skip_to_title
press Return
sleep 1
press Return
check "the loft is as she left it" comes_to_show loft-up 0.01
check "the log holds neither errors nor warnings" log_is_clean
