namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>One drawn thing in its bundle: turns, tells its worth, and opens with half a turn.</summary>
public class QorSlotItem : Component
{
    /// <summary>The bundle's parts that are switched on and off; what they look like follows them.</summary>
    public Sprite? frontNazoSprite, frontItemSprite, frontFrameSprite, backSprite;

    /// <summary>Marks on the open bundle.</summary>
    public Sprite? newSprite, SubIcon, zIcon;

    public Atlas? atlas01, atlas02;
    public Transform? rotationObject;
    public Label? ItemNum;
    public ScaleTween? endScaleTween, newTween;
    public QorSkillManager2? mySkillManager;

    /// <summary>Seconds, degrees, and how much slower it ends than it begins.</summary>
    public float rotationTime = 3, rotationTarget = 3600, rotationSpeed = 2;

    /// <summary>The same for the eleventh of ten.</summary>
    public float rotationTimePlus = 3, rotationTargetPlus = 3600, rotationSpeedPlus = 2;

    /// <summary>Effects of the opening, by rank; the last one is for the eleventh of ten.</summary>
    public string openSkillAssetPath = "", openSkillAssetPath1 = "", openSkillAssetPath2 = "", openSkillAssetPath3 = "", openSkillAssetPath4 = "";

    /// <summary>When the eleventh of ten has opened, lying and upright.</summary>
    public string endRotationSkillName_H = "", endRotationSkillName_V = "";

    public List<string> m_DeleteParticleNames = ["Slot_Omake", "Slot_Omake_02", "Slot_Omake_03"];

    public int ItemId { get; private set; }

    public void Init(int itemId, float stime, bool newFlag, int type) => Init(itemId, stime, newFlag, type, false);

    /// <param name="stime">Seconds until it drops.</param>
    /// <param name="type">A value of <see cref="QorSlotTypes"/>.</param>
    /// <param name="isAdditional">The eleventh of ten.</param>
    public void Init(int itemId, float stime, bool newFlag, int type, bool isAdditional) => throw new NotImplementedException();

    /// <summary>Opens at once.</summary>
    public void EndEffect() => throw new NotImplementedException();

    /// <summary>Shrinks and goes.</summary>
    public void Release() => throw new NotImplementedException();
}
