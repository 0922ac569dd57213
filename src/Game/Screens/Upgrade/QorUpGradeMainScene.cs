namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The older menu of upgrades: items, members and skills.</summary>
public class QorUpGradeMainScene : TaughtMenuScene
{
    public QorSceneBase? Item, NPC, Skill;
    public SceneObject? ItemTemplate, NPCTemplate, SkillTemplate;
    public BoxCollider?[] MenuCollider = [];
    public Vector3[] ArrowPos = [];

    internal bool InitItem = true, InitNPC = true, InitSkill = true;
    internal SCENETYPE SceneType;

    public enum SCENETYPE
    {
        TOP = 0,
        ITEM = 1,
        SKILL = 2,
        NPC = 3,
    }

    public override void SceneRelease()
    {
        Release(NPC);
        Release(Skill);
        base.SceneRelease();
    }

    // What opens the pages is bound in the template.
    public void TapItemButton() { }

    public void TapNPCButton() { }

    public void TapSkillButton() { }

    public void UpdateTopMenuButton(bool state) => Enable(MenuCollider, state);

    public void BackItemScene() => BackToTop(nameof(WaitEraseItem));

    public void BackNPCScene() => BackToTop(nameof(WaitEraseNPC));

    public void BackSkillScene() => BackToTop(nameof(WaitEraseSkill));

    public void WaitEraseItem() => Erase(Item);

    public void WaitEraseNPC() => Erase(NPC);

    public void WaitEraseSkill() => Erase(Skill);

    public void UpdateTutorials() => EraseTutorials();

    public void LVisnotEnough(CallBackType Type) => QorPopUpManager.Instance.RemoveDialog();

    void BackToTop(string erase)
    {
        UpdateTopMenuButton(true);
        EraseTutorials();
        SceneType = SCENETYPE.TOP;
        SlideBack(erase);
    }
}
