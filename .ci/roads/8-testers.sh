# The build for testers: a bug report is gathered in the real window.
start_set testers 15
check "the tester's game begins in the orchards" comes_to_show orchards 0.1
press F5
report_is_whole() { compgen -G "$saves/Bug Reports/*/Screenshot.png" >/dev/null && compgen -G "$saves/Bug Reports/*/Player.log" >/dev/null; }
check "F5 gathers a report" within $patience report_is_whole
check "the log holds neither errors nor warnings" log_is_clean
