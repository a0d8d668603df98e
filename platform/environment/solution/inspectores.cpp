// Docks to find errors, uses and texts. They search only when the user asks for it, and
// keep the results while the user opens them.
#include "boxes/registry/cajasdeotros.h"
#include "boxes/vcmapcaja.h"
#include "browse/inspectors/vcfoundinmapobjetosmodel.h"
#include "browse/inspectors/vcinspectorerroresmodel.h"
#include "browse/inspectors/vcinspectorusosmodel.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "shell/vcwaitcursor.h"
#include "shell/windows/vcdockwidget.h"
#include <QBoxLayout>
#include <QCheckBox>
#include <QComboBox>
#include <QHeaderView>
#include <QLabel>
#include <QLineEdit>
#include <QPushButton>

namespace {

// Base of the docks: a row of controls above a tree of results. Activating a result opens its object.
class PanelHallazgos : public QWidget
{
protected:
    // Builds the common part and takes ownership of the model. Derived classes add their controls
    // afterwards. The panel stays disabled until a solution is opened, and is emptied before one
    // closes, as the results refer to its objects.
    PanelHallazgos(VCVentanaEntorno &ventana, VCHallazgosModel *pModel) : m_ventana(ventana)
    {
        pModel->setParent(this);
        m_pArbol->setModel(pModel);
        m_pArbol->setFrameShape(QFrame::NoFrame);
        m_pArbol->setUniformRowHeights(true);
        // A double click already activates the result, and shouldn't open or close the row as
        // well.
        m_pArbol->setExpandsOnDoubleClick(false);
        m_pArbol->setColumnWidth(0, ventana.GetAnchoDock(260, 150));
        m_pFila->setContentsMargins(6, 4, 6, 4);
        m_pFila->setSpacing(6);
        m_pFila->addWidget(m_pResumen, 1);
        auto *pLayout = new QVBoxLayout(this);
        pLayout->setContentsMargins(0, 0, 0, 0);
        pLayout->setSpacing(0);
        pLayout->addLayout(m_pFila);
        pLayout->addWidget(m_pArbol);
        setFocusProxy(m_pArbol);
        setEnabled(false);
        connect(m_pArbol, &QAbstractItemView::activated, this, &PanelHallazgos::Abre);
        // The summary counts the results of the last search, so it is cleared once rows go away.
        // Muestra has to set it after the model is filled.
        connect(pModel, &QAbstractItemModel::modelReset, m_pResumen, &QLabel::clear);
        connect(pModel, &QAbstractItemModel::rowsRemoved, m_pResumen, &QLabel::clear);
        connect(&ventana.GetSolucion(), &VCSolucionAbierta::abierta, this, [this] { setEnabled(true); });
        connect(&ventana.GetSolucion(), &VCSolucionAbierta::antesDeCerrar, this, [this] {
            Vacia();
            setEnabled(false);
        });
    }

    // Must leave the model without objects of the solution, which is about to close.
    virtual void Vacia() = 0;
    // The cast holds because the constructor accepts no other kind of model.
    VCHallazgosModel *GetModel() const { return static_cast<VCHallazgosModel *>(m_pArbol->model()); }

    template <typename Widget> Widget *AddControl(Widget *pControl)
    {
        // The summary label stays last and fills the rest of the row. With the label and one
        // control, count() is 2, so the new control goes to position 1 and the label moves to 2.
        m_pFila->insertWidget(m_pFila->count() - 1, pControl);
        return pControl;
    }

    void AddBoton(VCGestorRecursos::EIdIcono eIcono, QString const &szTexto, std::function<void()> const &haz)
    {
        connect(AddControl(new QPushButton(GetGestorRecursos()->GetIcono(eIcono), szTexto)), &QPushButton::clicked, this, haz);
    }

    QComboBox *AddAmbito()
    {
        auto *pAmbito = AddControl(new QComboBox);
        // The order must match the enumeration in GetCajas, which reads the position and not the
        // text.
        pAmbito->addItems({Drafton::tr("Toda la solución"), Drafton::tr("Proyecto y heredados"), Drafton::tr("Solo el proyecto")});
        return pAmbito;
    }

    // Returns the boxes to search. Leaves out boxes whose password is missing, and names them in the status bar.
    QList<VCMapCaja *> GetCajas(QComboBox const *pAmbito) const
    {
        enum { eSolucion, eConHeredadas };
        VCMapCaja const *pActual = m_ventana.GetCajaActual();
        QList<VCMapCaja *> cajas;
        QStringList aszProtegidas;
        for (VCMapCaja *pCaja : m_ventana.GetSolucion().GetCajas()) {
            const bool bHeredada = pActual && pActual->HeredasDeLaCaja_Recursivo(pCaja->m_szID);
            // If A is current and inherits B, and C is unrelated, the first choice gives A, B and
            // C, the second A and B, and the third just A. Without a current box, the last two
            // give nothing.
            if (pAmbito->currentIndex() != eSolucion && pCaja != pActual && !(pAmbito->currentIndex() == eConHeredadas && bHeredada))
                continue;
            if (pCaja->EsAccesible())
                cajas.append(pCaja);
            else
                aszProtegidas.append(pCaja->m_szNombre);
        }
        if (!aszProtegidas.isEmpty())
            m_ventana.Informa(Drafton::tr("No se ha mirado en los proyectos con contraseña: %1")
                                  .arg(aszProtegidas.join(QLatin1String(", "))));
        return cajas;
    }

    // Doesn't expand very many results: each open row slows down the view at every change.
    void Muestra(int nObjetos)
    {
        // Up to 1000 objects everything is expanded. From 1001 on, only a single top row is
        // opened, so that the user doesn't face one closed line.
        if (nObjetos <= 1000)
            m_pArbol->expandAll();
        else if (GetModel()->rowCount() == 1)
            m_pArbol->expand(GetModel()->index(0, 0));
        m_pResumen->setText(nObjetos == 0 ? Drafton::tr("Ningún objeto")
                            : nObjetos == 1 ? Drafton::tr("1 objeto") : Drafton::tr("%1 objetos").arg(nObjetos));
        // The docks start hidden, so a search has to bring its own forward.
        m_ventana.MuestraDock(this);
    }

    // BloqueaObjeto returns null if the object can't be had, and then nothing opens. What follows
    // uses the object it returns, not the one read from the index.
    virtual void Abre(QModelIndex const &index)
    {
        // Locks the box first, as this may read it again.
        if (VCMapObjeto *pObjeto = m_ventana.BloqueaObjeto(GetModel()->GetObjetoAt(index))) {
            m_ventana.Localiza(pObjeto);
            m_ventana.AbreObjeto(pObjeto);
        }
    }

    QSize sizeHint() const override { return QSize(600, 260); }

    VCVentanaEntorno &m_ventana;
    VCTreeView *m_pArbol = new VCTreeView;

private:
    QHBoxLayout *m_pFila = new QHBoxLayout;
    QLabel *m_pResumen = new QLabel;
};

class PanelErrores : public PanelHallazgos
{
public:
    // The base is complete by the time AddAmbito runs, so controls can be added from the
    // initialiser.
    explicit PanelErrores(VCVentanaEntorno &ventana) : PanelHallazgos(ventana, new VCInspectorErroresModel), m_pAmbito(AddAmbito())
    {
        AddBoton(VCGestorRecursos::tg_refrescar, Drafton::tr("Refrescar"), [this] { Analiza(); });
        connect(&ventana, &VCVentanaEntorno::cajaActualCambiada, this, [this](VCMapCaja *pCaja) {
            // Results already found are kept when the user moves to another box; only an empty
            // model is prepared for the new one.
            if (GetErrores()->rowCount() == 0)
                GetErrores()->Init(pCaja);
        });
    }

    void Analiza()
    {
        const VCWaitCursor espera;
        // Must come before GetCajas and the analysis, which would otherwise look at old contents.
        ReleeLoGuardadoPorOtros();                           // other users may have renamed objects used here
        GetErrores()->SetCajas(GetCajas(m_pAmbito));
        // The first row may be a message without an object, and must not be counted. One such row
        // gives 0, and so the text for no objects.
        Muestra(GetErrores()->GetMapObjeto(GetErrores()->index(0, 0)) ? GetErrores()->rowCount() : 0);
    }

private:
    VCInspectorErroresModel *GetErrores() const { return static_cast<VCInspectorErroresModel *>(GetModel()); }
    void Vacia() override { GetErrores()->Init(nullptr); }

    void Abre(QModelIndex const &index) override
    {
        // This row is an invitation to analyse and has no object to open.
        if (GetErrores()->EsNodoPulseBotonParaAnalizar(index))
            return Analiza();
        // Read before the object is opened, since locking may read the box again and change the
        // rows that index refers to.
        const int nPropiedad = GetErrores()->GetPropiedad(index);
        PanelHallazgos::Abre(index);
        // Sent after opening, so that an editor is there to receive it. A negative number means
        // that the result concerns no particular property.
        if (nPropiedad >= 0)
            emit m_ventana.propiedadPedida(nPropiedad);
    }

    QComboBox *m_pAmbito;
};

class PanelUsos : public PanelHallazgos
{
public:
    // Serves for both directions, what uses an object and what it uses; the model passed in
    // decides which.
    PanelUsos(VCVentanaEntorno &ventana, VCInspectorUsosModel *pModel) : PanelHallazgos(ventana, pModel), m_pModel(pModel)
    {
        AddBoton(VCGestorRecursos::tg_objeto, Drafton::tr("Del objeto actual"), [this] { Inspecciona(m_ventana.GetObjetoActual()); });
        // Repeats the search for the object in the first row, even if another one has become
        // current since.
        AddBoton(VCGestorRecursos::tg_refrescar, Drafton::tr("Refrescar"),
                 [this] { Inspecciona(m_pModel->getMapObjeto(m_pModel->index(0, 0))); });
    }

    void Inspecciona(VCMapObjeto const *pObjeto)
    {
        const VCWaitCursor espera;
        const QModelIndex fila = m_pModel->setMapObjeto(pObjeto);
        m_pArbol->setCurrentIndex(fila);
        // The object itself is the row returned and the results are its children, so only those
        // are counted.
        Muestra(m_pModel->rowCount(fila));
    }

private:
    void Vacia() override { m_pModel->setMapObjeto(nullptr); }

    VCInspectorUsosModel *m_pModel;
};

class PanelBuscarEnObjetos : public PanelHallazgos
{
public:
    // Members are initialised in the order of their declaration, and each adds its control to the
    // row. Changing that order would change the order on screen.
    explicit PanelBuscarEnObjetos(VCVentanaEntorno &ventana)
        : PanelHallazgos(ventana, new VCFoundInMapObjetosModel), m_pTexto(AddControl(new QLineEdit)), m_pAmbito(AddAmbito()),
          m_pMayusculas(AddControl(new QCheckBox(Drafton::tr("Distinguir mayúsculas"))))
    {
        m_pTexto->setPlaceholderText(Drafton::tr("Texto"));
        m_pTexto->setMinimumWidth(80);
        AddBoton(VCGestorRecursos::tg_buscar, Drafton::tr("Buscar"), [this] { Busca(); });
        connect(m_pTexto, &QLineEdit::returnPressed, this, &PanelBuscarEnObjetos::Busca);
    }

    VCFoundInMapObjetosModel *GetHallados() const { return static_cast<VCFoundInMapObjetosModel *>(GetModel()); }

    void Pide()
    {
        m_ventana.MuestraDock(m_pTexto);
        // Selects the old text, so that typing replaces it.
        m_pTexto->selectAll();
    }

    // Opens the next or previous object found, and continues at the other end of the list.
    void Avanza(int nPaso)
    {
        // Not currentIndex(), which is also set when the tree only gets the focus.
        const QModelIndex actual = m_pArbol->selectionModel()->selectedRows().value(0);
        // Must not be 0, as it divides below. The commands that call this are disabled while there
        // are no results.
        const int nObjetos = GetHallados()->rowCount();
        // A selected line inside an object counts as that object. With nothing selected the row is
        // -1, which is kept when going forward but raised to 0 when going back.
        const int nDesde = std::max(actual.parent().isValid() ? actual.parent().row() : actual.row(), nPaso > 0 ? -1 : 0);
        // With 5 objects, forward from row 4 gives 10 % 5 = 0, and back from row 0 gives 4 % 5 =
        // 4. With nothing selected, forward gives the first and back gives the last. Adding
        // nObjetos avoids a negative remainder.
        const QModelIndex siguiente = GetHallados()->CalculaIndex((nDesde + nPaso + nObjetos) % nObjetos, 0);
        m_pArbol->setCurrentIndex(siguiente);
        Abre(siguiente);
    }

private:
    void Vacia() override { GetHallados()->Limpiar(); }

    void Busca()
    {
        // An empty text leaves the earlier results in place.
        if (m_pTexto->text().isEmpty())
            return;
        const VCWaitCursor espera;
        GetHallados()->Buscar(GetCajas(m_pAmbito), m_pTexto->text(),
                              m_pMayusculas->isChecked() ? Qt::CaseSensitive : Qt::CaseInsensitive);
        Muestra(GetHallados()->rowCount());
        // Returns to the text field so that another text can be tried at once. It follows Muestra,
        // which would otherwise bring the dock forward last.
        if (!GetHallados()->HayResultados())
            Pide();
    }

    QLineEdit *m_pTexto;
    QComboBox *m_pAmbito;
    QCheckBox *m_pMayusculas;
};

void AddInspectores(VCVentanaEntorno &v)
{
    using C = VCComando;
    // Returns the panel with its own type, so that the commands below can call its methods.
    const auto addDock = [&v](char const *pszNombre, QString const &szTitulo, auto *pPanel) {
        v.AddDock(pszNombre, szTitulo, pPanel, Qt::BottomDockWidgetArea, {}, "Mensajes")->hide();
        return pPanel;
    };
    auto *pErrores = addDock("Errores", Drafton::tr("Errores"), new PanelErrores(v));
    auto *pUsos = addDock("Usos", Drafton::tr("Usos del objeto"), new PanelUsos(v, new VCInspectorUsosDeModel));
    auto *pUsados = addDock("Usados", Drafton::tr("Objetos usados"), new PanelUsos(v, new VCInspectorUsadosModel));
    auto *pBuscar = addDock("BuscarEnObjetos", Drafton::tr("Resultados en objetos"), new PanelBuscarEnObjetos(v));

    v.AddComando({C::eProyecto, 200, Drafton::tr("Buscar &errores"), "tf_verificar", Qt::CTRL + Qt::ALT + Qt::Key_E,
                  C::eConSolucion, [pErrores] { pErrores->Analiza(); }, {}, C::eEnBarra});
    v.AddComando({C::eObjeto, 400, Drafton::tr("Dónde se usa"), "tg_dondeseusa", Qt::CTRL + Qt::SHIFT + Qt::Key_D, C::eConObjeto,
                  [&v, pUsos] { pUsos->Inspecciona(v.GetObjetoActual()); }, {}, C::eEnArbol | C::eEnPestana});
    v.AddComando({C::eObjeto, 410, Drafton::tr("&Qué usa"), "tg_queusa", Qt::CTRL + Qt::ALT + Qt::Key_U, C::eConObjeto,
                  [&v, pUsados] { pUsados->Inspecciona(v.GetObjetoActual()); }, {}, C::eEnArbol | C::eEnPestana});
    // Decides whether the next and previous commands are enabled, and so keeps Avanza from running
    // on an empty list.
    const auto hayResultados = [pBuscar] { return pBuscar->GetHallados()->HayResultados(); };
    v.AddComando({C::eEditar, 400, Drafton::tr("Buscar en &objetos"), "tg_buscarenobjetos", Qt::CTRL + Qt::SHIFT + Qt::Key_B,
                  C::eConSolucion, [pBuscar] { pBuscar->Pide(); }, {}, C::eEnBarra});
    v.AddComando({C::eEditar, 410, Drafton::tr("Objeto encontrado siguiente"), "tn_siguienteobjeto", Qt::Key_F8, C::eConSolucion,
                  [pBuscar] { pBuscar->Avanza(1); }, hayResultados});
    v.AddComando({C::eEditar, 420, Drafton::tr("Objeto encontrado anterior"), "tn_anteriorobjeto", Qt::SHIFT + Qt::Key_F8,
                  C::eConSolucion, [pBuscar] { pBuscar->Avanza(-1); }, hayResultados});
    // A new search or an emptied model changes what hayResultados returns, so the commands are
    // brought up to date at each reset.
    QObject::connect(pBuscar->GetHallados(), &QAbstractItemModel::modelReset, &v, &VCVentanaEntorno::ActualizaComandos);
}

const VCExtension extensionInspectores(540, AddInspectores);
}
