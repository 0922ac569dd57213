namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>How strong a companion is with his plus, or would be with one more.</summary>
internal readonly record struct PlusValue(int Plus, int Atk, int Hp)
{
    /// <param name="box">Gift with its own limit; 0 for the general one.</param>
    public static PlusValue Of(int member, int box, bool oneMore)
    {
        var copies = User.GetItemNumInfo(Rules.ChangeTransJobIDtoNormalJobID(member));
        var cap = box > 0 ? Tables.GetIntFromLabel("mst_plusone_datas", box, "plus_cap_max") : Run.MaxNPCDoubleCount - 1;
        var level = User.GetItemLevel(member);
        User.GetCharacterBaseStatus(member, level, out var atk, out _, out var hp, onlyBase: false, Rules.IsEvolvedJob(member), oneMore);
        return new(oneMore ? Math.Min(copies, cap + 1) : Math.Max(copies - 1, 0), atk, hp);
    }
}
