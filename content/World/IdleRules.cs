namespace Vantoria.Content.World;

/// <summary>
/// Finds what the game could do and this world never does: classes that no template has, effects, kinds of foes and party skills that nothing
/// gives, columns that the code reads and no row fills, items that nobody gets, things that are met only once. What is meant to be so stands with
/// its reason beside each judgement; what is still to be made stands in Gaps.csv. Both are reported once they no longer hold.
/// </summary>
internal static partial class IdleRules
{
    public static IEnumerable<Problem> Find(TableSet tables, IReadOnlyCollection<Template> templates)
    {
        Component[] packed = [.. templates.SelectMany(template => template.GetAllBelow<Component>(inactive: true))];
        return OpenGaps.Read(ContentBuild.FindFolder()).Sift(
        [
            .. FindParts(packed), .. FindInBattles(tables, packed), .. FindColumns(tables), .. FindItems(tables), .. FindKinds(tables),
            .. FindRare(tables),
        ]);
    }

    /// <summary>Prints what is still to be made, then what is meant to be idle, with the reasons.</summary>
    public static int List()
    {
        OpenGaps.Read(ContentBuild.FindFolder()).Print();
        Console.WriteLine();
        foreach (var list in (IPrinted[])[effects, withoutRow, withoutSign, unmeasured, features, blows, changes, foes, stages, waves, visits, mainEffects,
            subEffects, partySkills, dressEffects, parts, screenParts, columns, kinds])
            list.Print();
        return 0;
    }
}
