/*
 * Hands Visit the template that belongs to the tapped button and the matching value from Run; the
 * buttons differ only in these two arguments.
 */
namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The older menu of upgrades: things, companions and skills.</summary>
public class QorUpGradeMainScene : HallScreen
{
    public Template ItemTemplate, NPCTemplate, SkillTemplate;

    protected override int Title => 2017000;

    public void TapItemButton() => Visit(ItemTemplate, Run.DrawItemUpGradeLevel);

    public void TapNPCButton() => Visit(NPCTemplate, Run.DrawNPCUpGradeLevel);

    public void TapSkillButton() => Visit(SkillTemplate, Run.DrawSkillUpGradeLevel);
}
