namespace Vantoria.Game.Screens.StageSelect.Help;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCharacterHelp
{
    public void SetDrawCharacterHelp() => DrawCharacterHelp = true;

    public bool GetDrawCharacterHelp() => DrawCharacterHelp;
}
