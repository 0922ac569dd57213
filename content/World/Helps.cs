namespace Vantoria.Content.World;

internal static class Helps
{
    /// <summary>The help behind the button of the Other menu.</summary>
    public const int OtherMenu = 33;

    public static readonly HelpDef[] All =
    [
        new(1, ("Kicking", "キック"), true,
        [
            ("Touch a companion, pull back and let go. It flies the other way.", "仲間にふれて引っぱり、はなします。反対へ飛んでいきます。"),
            ("The further you pull, the harder it flies. Pull to the edge of the ring for a full kick.", "長く引くほど強く飛びます。輪の端まで引けば全力です。"),
            ("Walls send it back. Use them to reach foes who hide.", "壁ではね返ります。隠れた敵にも届きます。"),
        ]),
        new(2, ("Friends on the way", "途中の仲間"), true,
        [
            ("Touch another companion in flight: it joins in with its own skill.", "飛びながら別の仲間にふれると、その技が出ます。"),
            ("The special skill waits until its gauge is full.", "特別な技は、ゲージがたまると使えます。"),
        ]),
        new(3, ("Waves and missions", "ウェーブと目標"), true,
        [
            ("Clear every wave to win the stage.", "すべてのウェーブを片づければ勝ちです。"),
            ("Each stage has three missions. Finish all three for a ticket.", "目標は三つ。そろえるとチケットがもらえます。"),
        ]),
        new(4, ("Weapons", "武器"), true,
        [
            ("Your weapon is your trade: change it and you fight in another way.", "武器が職を決めます。持ち替えると戦い方も変わります。"),
            ("Whetstones fill the gauge. A full gauge raises the weapon's level.", "砥石でゲージがたまり、いっぱいになると武器のレベルが上がります。"),
        ]),
        new(6, ("Accessories", "装身具"), false,
        [
            ("An accessory helps the whole party.", "装身具は隊のみんなを助けます。"),
        ]),
        new(7, ("Skills", "技"), true,
        [
            ("Coins teach you the next level of a trade's skill.", "コインで、職の技を次のレベルまで習えます。"),
        ]),
        new(10, ("Dresses", "衣装"), true,
        [
            ("Oriane's dress works for the whole party.", "オリアンの衣装は隊のみんなに効きます。"),
            ("Fine dresses have a second effect.", "よい衣装には二つ目の効果があります。"),
        ]),
        new(12, ("Goods", "おしゃれ"), false,
        [
            ("She wears two of these beside her dress.", "衣装のほかに二つまで身につけられます。"),
        ]),
        new(27, ("The collection", "図鑑"), false,
        [
            ("Everything you have ever held is kept here.", "手にしたことのあるものが、すべて載ります。"),
        ]),
        new(30, ("Friends", "フレンド"), true,
        [
            ("A friend's companion fights beside you, and both of you get white tickets.", "フレンドの仲間が一緒に戦い、二人とも白チケットがもらえます。"),
        ]),
        new(31, ("Asking for friends", "フレンド申請"), false,
        [
            ("Give others your code, or type in theirs.", "自分のコードを伝えるか、相手のコードを入れてください。"),
        ]),
        new(OtherMenu, ("Others", "その他"), false,
        [
            ("Settings hold for this device, the language for this record.", "設定はこの端末に、言語はこの記録に覚えられます。"),
            ("With your two codes your record can move to another device. Keep them to yourself.", "二つのコードがあれば、ほかの端末へ引き継げます。人には教えないでください。"),
        ]),
        new(41, ("Pets", "ペット"), true,
        [
            ("Biscuits make a pet grow.", "ビスケットでペットは育ちます。"),
            ("Send it out to search; it always comes back with something.", "探しものに出せば、かならず何か持って帰ります。"),
        ]),
        new(49, ("Pets that change", "ペットの進化"), false,
        [
            ("Some pets grow into another with the right gift.", "ふさわしい贈り物で、別の姿になるペットもいます。"),
        ]),
    ];
}
