// Compares tree models and flat models with QStandardItemModel and the same texts.
#include "medida.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/itemviews/vctreemodel.h"
#include "shell/itemviews/vctreeview.h"
#include <QApplication>
#include <QStandardItemModel>
#include <malloc.h>
#include <memory>
#include <random>

// A tree with nRamas branches of nHojas leaves. Each node points to its text.
class Arbol : public VCTreeModel
{
public:
    // Keeps a reference to the texts, and the nodes keep pointers to its elements. The vector must
    // therefore outlive the tree and not be resized meanwhile. It holds the names of the branches
    // first and then the leaves of each branch in turn, so it needs nRamas * (nHojas + 1) texts.
    Arbol(QVector<QString> &textos, int nRamas, int nHojas) : m_textos(textos), m_nRamas(nRamas), m_nHojas(nHojas)
    {
        headerLabels << "Nombre";
    }
    void CargarNodo(VCTreeItem *pItem) const override
    {
        m_nCargas++;
        const bool bRaiz = !pItem->parent;
        // The depth follows from the parents: the root has none, a branch has the root, and a node
        // whose parent has a parent is a leaf without children.
        const int nHijos = bRaiz ? m_nRamas : pItem->parent->parent ? 0 : m_nHojas;
        // With 1,000 branches of 999 leaves, the leaves of branch 2 start at text 1000 + 2 * 999 =
        // 2998.
        const int nPrimero = bRaiz ? 0 : m_nRamas + pItem->GetRow() * m_nHojas;
        pItem->children.reserve(nHijos);
        // Leaves are marked as loaded at once, since they have nothing to load. Branches are left
        // unloaded until their own children are needed.
        for (int n = 0; n < nHijos; n++)
            pItem->AddChild(&m_textos[nPrimero + n])->loaded = !bRaiz;
        pItem->loaded = true;
    }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        if (nRole != Qt::DisplayRole)
            return QVariant();
        // Needs a valid index, as the pointer to the node isn't checked.
        return *static_cast<QString *>(static_cast<VCTreeItem *>(index.internalPointer())->data);
    }
    // Asks for the row count of the root and of each branch, and relies on the base model to call
    // CargarNodo for those that aren't loaded yet.
    void CargaTodo() const
    {
        for (int n = 0, nFilas = rowCount(); n < nFilas; n++)
            rowCount(index(n, 0));
    }

    QVector<QString> &m_textos;
    int m_nRamas;
    int m_nHojas;
    mutable int m_nCargas = 0;
};

class Plano : public VCModel
{
public:
    explicit Plano(QVector<QString> const &textos) : m_textos(textos) { headerLabels << "Nombre"; }
    // No row has children; without this test each row would seem to contain the whole list again.
    int rowCount(QModelIndex const &parent) const override { return parent.isValid() ? 0 : m_textos.size(); }
    QVariant data(QModelIndex const &index, int nRole) const override
    {
        return nRole == Qt::DisplayRole ? m_textos.at(index.row()) : QVariant();
    }
    QVector<QString> const &m_textos;
};

static std::unique_ptr<QStandardItemModel> Estandar(QVector<QString> const &textos, int nRamas, int nHojas)
{
    auto pModelo = std::make_unique<QStandardItemModel>();
    // The leaves follow the names of the branches, so this tree has the same texts in the same
    // order as Arbol.
    int nTexto = nRamas;
    for (int n = 0; n < nRamas; n++) {
        QStandardItem *pRama = new QStandardItem(textos.at(n));
        QList<QStandardItem *> hojas;
        hojas.reserve(nHojas);
        for (int i = 0; i < nHojas; i++)
            hojas.append(new QStandardItem(textos.at(nTexto++)));
        // The leaves are added together, and before the branch joins the model, so that the model
        // doesn't have to announce them.
        pRama->appendRows(hojas);
        pModelo->appendRow(pRama);
    }
    return pModelo;
}

// Visits each leaf and asks for its parent. The sum makes use of the results, so that the calls
// can't be optimized away, and is the same for two models of the same shape.
static qint64 Recorre(QAbstractItemModel const &modelo)
{
    qint64 nSuma = 0;
    for (int n = 0, nRamas = modelo.rowCount(); n < nRamas; n++) {
        const QModelIndex rama = modelo.index(n, 0);
        for (int i = 0, nHojas = modelo.rowCount(rama); i < nHojas; i++)
            nSuma += modelo.index(i, 0, rama).parent().row();
    }
    return nSuma;
}

static double Abre(Arbol &arbol)
{
    // Loads everything first, so that only the work of the view is measured.
    arbol.CargaTodo();
    VCTreeView vista(nullptr);
    // Spares the view from asking for the height of each row.
    vista.setUniformRowHeights(true);
    vista.setModel(&arbol);
    vista.resize(400, 400);
    vista.show();
    QApplication::processEvents();
    double dMenor = 1e9;
    for (int n = 0; n < 20; n++) {
        QElapsedTimer reloj;
        reloj.start();
        // Opens each of the first ten branches twice, so the tree needs at least ten. The events
        // are processed within the time to include the painting, and the branch is closed after
        // the clock was read.
        vista.expand(arbol.index(n % 10, 0));
        QApplication::processEvents();
        dMenor = std::min(dMenor, double(reloj.nsecsElapsed()) / 1e9);
        vista.collapse(arbol.index(n % 10, 0));
    }
    return dMenor;
}

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    // Each branch counts with its leaves: 1,000 * (999 + 1) = 1,000,000 texts.
    const int nRamas = 1000, nHojas = 999, nTotal = nRamas * (nHojas + 1);
    QVector<QString> textos;
    for (int n = 0; n < nTotal; n++)
        textos.append(QStringLiteral("Cliente número %1").arg(n));

    std::unique_ptr<Arbol> pArbol;
    std::unique_ptr<QStandardItemModel> pEstandar;
    const auto llena = [&] { pArbol.reset(new Arbol(textos, nRamas, nHojas)); pArbol->CargaTodo(); };
    const auto llenaEstandar = [&] { pEstandar = Estandar(textos, nRamas, nHojas); };
    const auto vacia = [&] { pArbol.reset(); pEstandar.reset(); };
    // Bytes in use according to glibc. The strings are shared and not copied, so the differences
    // below show the cost of the models' own structures.
    const auto enUso = [] { return double(mallinfo2().uordblks); };
    double dAntes = enUso();
    llena();
    const double dNuestra = enUso() - dAntes;
    dAntes = enUso();
    llenaEstandar();
    const double dEstandar = enUso() - dAntes;
    Muestra("tree of 1,000,000 nodes: memory / QStandardItemModel", dNuestra / dEstandar, 0.4);
    // Empties both models before the clock starts. Otherwise replacing a model would include the
    // destruction of the old one in the time.
    const auto llenaDeNuevo = [&](auto const &llenaUno) { return [&] { vacia(); QElapsedTimer t; t.start(); llenaUno(); return t.nsecsElapsed(); }; };
    QVector<double> razones;
    for (int n = 0; n < 7; n++) {
        const double dNuestro = double(llenaDeNuevo(llena)());
        razones.append(dNuestro / double(llenaDeNuevo(llenaEstandar)()));
    }
    std::sort(razones.begin(), razones.end());
    // The fourth of seven sorted ratios is the median.
    Muestra("tree of 1,000,000 nodes: filled / QStandardItemModel", razones.at(3), 0.2);

    // The last round emptied our tree before it filled the other, so both are filled again here.
    llena();
    llenaEstandar();
    qint64 nSuma = 0;
    // One side adds its sum and the other subtracts the same amount, which keeps the results in
    // use.
    Muestra("every index and its parent / QStandardItemModel",
            MideRazon([&] { nSuma += Recorre(*pArbol); }, [&] { nSuma -= Recorre(*pEstandar); }), 1);

    // Uses the first 10,000 of the same texts. The branches are equally long in both trees, so a
    // higher time in the large one comes from its size.
    Arbol pequeno(textos, 10, nHojas);
    Muestra("a branch of 999 opened: in a tree of 1,000,000 / of 10,000", Abre(*pArbol) / Abre(pequeno), 1.5);

    vacia();
    const Plano plano(textos);
    QStandardItemModel lista;
    for (QString const &szTexto : qAsConst(textos))
        lista.appendRow(new QStandardItem(szTexto));
    QVector<int> filas(nTotal);
    // The fixed seed gives the same rows in each run, and both models read the same list of them.
    std::mt19937 azar(1);
    for (int &nFila : filas)
        nFila = int(azar() % unsigned(nTotal));
    const auto lee = [&](QAbstractItemModel const &modelo) {
        return [&] { for (int nFila : qAsConst(filas)) nSuma += modelo.index(nFila, 0).data().toString().size(); };
    };
    Muestra("flat model: 1,000,000 random reads / QStandardItemModel", MideRazon(lee(plano), lee(lista)), 0.5);
    // Uses the sum once more, so that the reads above have to be carried out.
    return nSuma == 1;
}
