using Vantoria.Content.World;
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>One line for each gimmick that isn't understood by looking at it; the battle shows it when the wave begins.</summary>
internal static class GimmickHints
{
    const int Texts = 1600005001;

    static readonly (string Gimmick, Words Words)[] all =
    [
        ("Mushroom Ring", ("Fly into the ring to strike them!", "キノコの輪の中へ飛びこめば当たる！")),
        ("Sleeping Crab", ("Wake the crab and it pinches whoever is near!", "カニを起こすと、近くの者をはさむ！")),
        ("Weather Vane", ("The vane throws sparks, then heals.", "風見は火花を飛ばし、次にいやす。")),
        ("Lantern 1", ("Light the lanterns: 1, 2, 3!", "明かりを1、2、3の順につけよう！")),
        ("Bell Beam", ("Cut the ropes and the bell falls!", "綱を切れば、鐘が落ちる！")),
        ("Night Watchman", ("A watchman's light sends you home!", "夜回りの明かりに入ると帰される！")),
        ("Lamp Beam", ("Light sends you home. Fly below it!", "明かりに入ると帰される。下を飛ぼう！")),
        ("Hanging Kettle", ("Knock the kettle down on them!", "やかんを敵の上に落とそう！")),
        ("Pot Rack", ("Knock the pots down on them!", "なべを敵の上に落とそう！")),
        ("Bell Jar", ("The jar protects them while it is shut.", "ふたが閉じている間、敵は守られる。")),
    ];

    /// <summary>0 for a gimmick without a hint.</summary>
    public static int TextOf(string gimmick) => Array.FindIndex(all, hint => hint.Gimmick == gimmick) is >= 0 and var index ? Texts + index : 0;

    public static void Write(TextBook texts)
    {
        foreach (var (gimmick, words) in all)
            texts.Add(TextOf(gimmick), words, $"GimmickHints.cs, {gimmick}");
    }
}
