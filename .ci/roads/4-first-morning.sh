# What a stranger sees first: a new game from its first words to the first talk, a save, the title, and in again.
# While a page waits to be turned, an arrow comes and goes on it.
open_window
comes_to_show languages
press Return
skip_to_title
press Return
comes_to_show difficulty
press Return
check "a new game begins with being woken up" comes_to_show up-parcel 0.02
# For a moment it looks so in the middle of the talk, too, but then she doesn't walk.
read_on() { press Return; shows loft-first 0.01 && press Left && within 5 has_stepped || has_stepped; }
has_stepped() { rests_on loft-step 0.01; }
check "after a few words one is free to go" within 120 read_on
press Left
check "a few steps lead to Ma Tully" comes_to_show loft 0.01
press Up
comes_to_show loft-up 0.01
press Return
check "who has something to say" comes_to_show ma 0.02
check "and stops when she has said it" leads_to Return loft-up 0.01
press Escape
check "the menu opens" comes_to_show loft-menu 0.02
press Up Up Up Return
check "and has room for a first save" comes_to_show loft-save $pulse
press Return
comes_to_show loft-menu 0.02
press Down Down Return Up Return
check "she saves, and is back at the title" skip_to_title
press Return
comes_to_show loft-load $pulse
press Return
check "the loft is as she left it" comes_to_show loft-up 0.01
check "the log holds neither errors nor warnings" log_is_clean
