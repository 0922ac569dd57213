namespace Vantoria.Game.Ui;

/// <summary>The pop-up in which the player chooses order and filters of a member list.</summary>
public partial class QorMemberSortController : Component
{
    public enum SCENE_TYPE
    {
        MEMBER_UPGRADE = 0,
        MEMBER_FORM = 1,
    }
}
