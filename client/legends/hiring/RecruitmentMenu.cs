/// <summary>Behind the tavern's RECRUIT button: the legends on offer and those that can always be bought.</summary>
sealed class RecruitmentMenu : SingleMenu<RecruitmentMenu>;
