namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>Weapons that evolve a companion are explained when the first of them comes to the player.</summary>
internal static class TransmigrationLesson
{
    /// <summary>Help pages about the player's character and about companions.</summary>
    const int PlayerHelp = 1019, CompanionHelp = 1114;

    /// <returns>The help page that a thing of this category calls for; 0 for none.</returns>
    public static int PageFor(int category)
    {
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial))
            return 0;
        if (!User.GetTutorialsList(TutorialsType2.NPCTransmigration) && Rules.MemberTransmigrationCategoryCheck(category))
            return CompanionHelp;
        return !User.GetTutorialsList(TutorialsType2.Transmigration)
            && (Rules.PlayerTransmigrationCategoryCheck(category) || Rules.PlayerTransmigrationRecipeIDCheck(category)) ? PlayerHelp : 0;
    }

    /// <summary>The page was read: it does not come again.</summary>
    public static void Learn(int page, NetWorkCallBack told)
    {
        User.SetTutorialsList(page == PlayerHelp ? TutorialsType2.Transmigration : TutorialsType2.NPCTransmigration);
        QorNetWorkAPI.Instance.SaveUserTutorial(told);
    }
}
