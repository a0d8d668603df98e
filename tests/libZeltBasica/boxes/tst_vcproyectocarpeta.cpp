/*
 * Checks a tree of project folders: its binary image, sorting, moves, deletions and changed
 * identifiers. Each test starts from the same small tree, which init() builds anew, and compares
 * the whole tree as one line of text from Texto(), so that nesting, order and parent pointers are
 * checked together. Bad input is covered as well, with images cut short and folders nested far too
 * deep.
 */
#include "boxes/vcproyectocarpeta.h"
#include "libZeltBasica/imagenes.h"
#include <QtTest/QTest>

using Id = VCIdentificadorPrimario;
static constexpr auto Tabla = EMITipoMapObjeto::Tabla;

class tst_VCProyectoCarpeta : public QObject
{
    Q_OBJECT
private slots:
    void init();
    void imagen();
    void orden();
    void mueve();
    void borra();
    void demasiadosNiveles();

private:
    VCProyectoCarpeta m_raiz;                                        // contains ZETA, Varios {SUB}, ABC
    VCProyectoCarpeta *m_pVarios = nullptr;
};

static QByteArray Imagen(VCProyectoCarpeta const &carpeta)
{
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    carpeta.SaveBinary(flujo);
    return ba;
}

// Gives the title of the folder and, in braces, its entries in stored order, with subfolders by
// recursion. A single wrong parent pointer replaces the text of its folder, so each comparison of
// texts also checks the pointers.
static QString Texto(VCProyectoCarpeta const &carpeta)
{
    QStringList aszPartes;
    for (VCProyectoItem const *pItem : carpeta.GetItems()) {
        if (pItem->m_pParent != &carpeta)
            return "wrong parent";
        aszPartes += pItem->EsCarpeta() ? Texto(static_cast<VCProyectoCarpeta const &>(*pItem)) : pItem->m_id.GetTexto();
    }
    return carpeta.m_szTitulo + '{' + aszPartes.join(' ') + '}';
}

void tst_VCProyectoCarpeta::init()
{
    // QtTest runs init() before each test function on the same object, so entries left by the
    // previous test have to go first, and m_pVarios is set again.
    m_raiz.DeleteAllItems();
    m_raiz.NewItem(Tabla, Id("ZETA"))->m_color = Qt::black;
    m_pVarios = m_raiz.NewCarpeta();
    m_pVarios->m_szTitulo = "Varios";
    m_pVarios->m_nIcono = 40;
    m_pVarios->NewItem(Tabla, Id("SUB"));
    m_raiz.NewItem(Tabla, Id("ABC"))->m_color = Qt::red;
}

void tst_VCProyectoCarpeta::imagen()
{
    const QByteArray ba = Imagen(m_raiz);
    VCProyectoCarpeta leida;
    VCFlujo flujo(ba);
    // atEnd() shows that loading consumes exactly the bytes that SaveBinary() wrote.
    QVERIFY(leida.LoadBinary(flujo) && flujo.atEnd());
    QCOMPARE(Texto(leida), QString("{ZETA Varios{SUB} ABC}"));
    QVERIFY(!leida.GetItem(0)->m_color.isValid());                   // black means no colour
    QCOMPARE(leida.GetItem(2)->m_color, QColor(Qt::red));
    // The entries of a copy must point to the copy. If they still pointed to leida, Texto() would
    // give "wrong parent".
    QCOMPARE(Texto(VCProyectoCarpeta(leida)), Texto(leida));
    // Every shorter length, from 0 to size - 1 bytes, must be refused. The message gives the
    // length at which a cut went unnoticed.
    for (int i = 0; i < ba.size(); i++) {
        VCFlujo cortado(ba.left(i));
        QVERIFY2(!leida.LoadBinary(cortado), qPrintable(QString::number(i)));
    }
}

void tst_VCProyectoCarpeta::orden()
{
    // With true the folders come before the items, with false both are mixed by name, so Varios
    // goes between ABC and ZETA.
    m_raiz.sort(true);
    QCOMPARE(Texto(m_raiz), QString("{Varios{SUB} ABC ZETA}"));
    m_raiz.sort(false);
    QCOMPARE(Texto(m_raiz), QString("{ABC Varios{SUB} ZETA}"));
}

void tst_VCProyectoCarpeta::mueve()
{
    VCProyectoCarpeta *pDentro = m_pVarios->NewCarpeta();
    // The first target lies inside the moved folder, the second is the folder itself. Either move
    // would cut the branch off from the root, so nothing may change.
    m_raiz.MoveCarpetaTo(m_pVarios, pDentro, -1);
    m_raiz.MoveCarpetaTo(m_pVarios, m_pVarios, -1);
    QCOMPARE(Texto(m_raiz), QString("{ZETA Varios{SUB {}} ABC}"));   // a folder can't be moved into itself
    // A null target is the root. Position 0 puts the entry first, -1 puts it last.
    m_raiz.MoveCarpetaTo(pDentro, nullptr, 0);
    m_raiz.MoveItemTo(Tabla, Id("ZETA"), m_pVarios, 0);
    m_raiz.MoveItemTo(Tabla, Id("NUEVO"), nullptr, -1);              // the object NUEVO had no entry yet
    QCOMPARE(Texto(m_raiz), QString("{{} Varios{ZETA SUB} ABC NUEVO}"));
}

void tst_VCProyectoCarpeta::borra()
{
    VCProyectoCarpeta ajena;
    // A folder from outside the tree and the root itself can't be deleted.
    QVERIFY(!m_raiz.DeleteCarpeta(&ajena) && !m_raiz.DeleteCarpeta(&m_raiz));
    QVERIFY(m_raiz.DeleteItem(Tabla, Id("SUB")) && !m_raiz.DeleteItem(Tabla, Id("SUB")));
    // Kind and identifier count together: renaming a Campo called ABC must leave the entry of the
    // Tabla ABC alone.
    m_raiz.OnChangeIDMapObjeto(EMITipoMapObjeto::Campo, Id("ABC"), Id("OTRO"));
    m_raiz.OnChangeIDMapObjeto(Tabla, Id("ZETA"), Id("ZETA2"));
    QCOMPARE(Texto(m_raiz), QString("{ZETA2 Varios{} ABC}"));
    QCOMPARE(m_raiz.GetCarpetaDelItem(Tabla, Id("ABC")), &m_raiz);
    QVERIFY(m_raiz.DeleteCarpeta(m_pVarios));
}

void tst_VCProyectoCarpeta::demasiadosNiveles()
{
    // Each level: type, identifier, colour, title, icon, and one item, which is again a folder.
    const QByteArray baNivel = ImagenDe(qint16(-1), QByteArray(""), QColor(), QString(), quint16(0), qint32(1), qint8(1));
    VCProyectoCarpeta carpeta;
    // The innermost of the 100000 levels announces an item that doesn't follow, so false is the
    // only right result. It must come back without the recursion using up the stack.
    VCFlujo flujo(baNivel.repeated(100000));
    QVERIFY(!carpeta.LoadBinary(flujo));
}

QTEST_APPLESS_MAIN(tst_VCProyectoCarpeta)
#include "tst_vcproyectocarpeta.moc"
