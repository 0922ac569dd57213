namespace Vantoria.Game.Figures.Wearing;

/// <summary>A thing with skills of their own for critical hits. For template authors; no template uses it yet.</summary>
public class QorAvaterNormalEquipAdCritical : QorAvatarNormalEquip
{
    public string[] tapCriticalSkillNames = [];
    public string[] normalCriticalSkillNames = [];
    public string[] normalCriticalSkillNamesforPreView = [];

    public string? GetTapCriticalSkillName(int index) => NameAt(tapCriticalSkillNames, index);

    public string? GetNormalCriticalSkillName(int index) => NameAt(normalCriticalSkillNames, index);

    public string? GetNormalCriticalSkillNameForPreView(int index) => NameAt(normalCriticalSkillNamesforPreView, index);
}
