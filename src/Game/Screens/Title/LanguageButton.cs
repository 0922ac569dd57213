namespace Vantoria.Game.Screens.Title;

/// <summary>One of the languages, named in itself, at the title: a player who can't read that would never find the settings.</summary>
public class LanguageButton : Component
{
    public LanguageType Language;

    /// <summary>Seen on the present one.</summary>
    public SceneObject? Mark;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    /// <summary>For all save slots. The title begins again in it.</summary>
    public void Tap()
    {
        if (Options.GetOptionLaungage() == Language)
            return;
        for (var slot = 0; slot < QorUserData.SLOTS; slot++)
            Options.SetOptionLaungage(Language, slot);
        QorRulePopup.ComesAgain = GetAbove<QorRulePopup>() != null;
        QorSceneManager.Instance.GameRestart(false, QorSceneManager.RestartType.Title);
    }

    protected override void StartStep() => Mark.Alive()?.SetActive(Options.Alive()?.GetOptionLaungage() == Language);
}
