namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>A new companion shows its skill until the player has seen enough.</summary>
public class QorNewItemGetSkillPreview : Component
{
    public Label SkillName;
    public BoxCollider skillPreviewScreenBox;

    public bool PlaySkillPreviewFlag { get; private set; }

    public void Init(int itemId) => throw new NotImplementedException();

    public void Release() => throw new NotImplementedException();

    public void TouchSkillPreviewPause() => throw new NotImplementedException();

    public void CloseSkillDetailDialog() => throw new NotImplementedException();
}
