/*
 * A component with a public manager reference and three parameterless calls, each of which gives
 * its caller no result back.
 */
namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The banners of the help pages.</summary>
public partial class QorHelpList : Component
{
    public QorStageSelectManager sManager;

    public void StartCerateHelpList() => throw new NotImplementedException();

    public void EnabledHelpList() => throw new NotImplementedException();

    public void DisabledHelpList() => throw new NotImplementedException();
}
