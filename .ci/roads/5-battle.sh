# Walks into a creature, looks at the skills, fights it to sleep, and is back where it stood.
open_screen
saves=$(mktemp -d)
cp out/saves-before-a-battle/* "$saves"
start_game "$saves"
within $patience find_window
skip_to_title
press Return
comes_to_show battle-load $pulse
press Return
check "a creature stands in the way" comes_to_show battle-before 0.05
press Right
# Chance says where the creature stands, and everybody breathes.
check "touching it begins a battle, which waits for a command" comes_to_show battle-commands 0.09
press Down Return
check "Skills shows what Duvo can do" comes_to_show battle-skills 0.09
press Escape Up Return
# Its window opens wherever it hides nobody. The name of a creature is red only there.
check "Attack asks for a target" within $patience has_words battle-target '#DE797B'
press Return
check "one arrow wins it" comes_to_show battle-victory 0.09
check "and the way is free" leads_to Return battle-after 0.05
check "the log holds neither errors nor warnings" log_is_clean
