namespace Vantoria.Game.Data.Player;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSpecialSkillData
{
    /// <summary>Copies that the member needs.</summary>
    public int PlusCapMin { get; set; } = plusCapMin;
}
