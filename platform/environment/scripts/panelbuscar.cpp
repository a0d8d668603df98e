// Dock that searches and replaces texts in the files and the JavaScript handlers of the current box.
#include "boxes/files/vcfoundinfile.h"
#include "boxes/vcmapcaja.h"
#include "browse/filebank/vcfoundinfilesmodel.h"
#include "editoresscript.h"
#include "editviews/base/edicion.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "properties/script/vceditscript.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcwaitcursor.h"
#include "shell/windows/vcdockwidget.h"
#include <QBoxLayout>
#include <QCheckBox>
#include <QGridLayout>
#include <QHeaderView>
#include <QLineEdit>
#include <QMessageBox>
#include <QPushButton>
#include <QTextDocument>

namespace {

// Runs each search through a model over the scripts of the current box, and of its inherited ones
// if asked, and lists the scripts with their places. Busca() and Reemplaza() give the model the
// current box first and show the outcome through Muestra(); replacing also needs a confirmation
// and the lock. The panel is a VCView too, to be told of objects before they are deleted, so that
// the model can drop them. Abre() takes a row to its editor.
class PanelBuscarEnFicheros : public QWidget, public VCView
{
public:
    explicit PanelBuscarEnFicheros(VCVentanaEntorno &ventana) : m_ventana(ventana)
    {
        m_pArbol->setModel(m_pModel);
        m_pArbol->setFrameShape(QFrame::NoFrame);
        m_pArbol->setUniformRowHeights(true);
        m_pArbol->header()->setStretchLastSection(false);
        m_pArbol->header()->setSectionResizeMode(0, QHeaderView::Stretch);
        m_pArbol->setColumnWidth(1, 60);
        auto *pLayout = new QVBoxLayout(this);
        pLayout->setContentsMargins(0, 0, 0, 0);
        pLayout->setSpacing(0);
        pLayout->addLayout(CreaPregunta());
        pLayout->addWidget(m_pArbol);
        setFocusProxy(m_pTexto);
        // cajaActualCambiada enables the panel; Busca() and Reemplaza() count on there being a
        // current box.
        setEnabled(false);
        connect(m_pArbol, &QAbstractItemView::activated, this, &PanelBuscarEnFicheros::Abre);
        connect(&ventana, &VCVentanaEntorno::cajaActualCambiada, this, [this](VCMapCaja *pCaja) {
            setEnabled(pCaja);
            // Moving to another box doesn't clear the results here; the next search gives the
            // model the new box.
            if (!pCaja)
                m_pModel->SetCaja(nullptr);
        });
        connect(&ventana, &VCVentanaEntorno::comandosActualizados, this, [this] {
            m_pModel->SigueTextos();
            m_pArbol->viewport()->update();                  // names and lines may have changed
        });
    }

    void Pide()
    {
        m_ventana.MuestraDock(this);
        m_pTexto->selectAll();
    }

    void OnUpdateView(VCView *, int nHint, void *p1, void *, void *, void *, void *, void *) override
    {
        // The notice comes before the deletion, so the model can forget the object while its
        // pointer is still valid.
        if (nHint == eHintAntesEliminar)
            m_pModel->onObjetoDeleted(GetObjetoAviso(p1));
    }

private:
    QLayout *CreaPregunta()
    {
        m_pTexto->setPlaceholderText(Drafton::tr("Texto"));
        m_pNuevo->setPlaceholderText(Drafton::tr("Reemplazar por"));
        auto *pBuscar = new QPushButton(Drafton::tr("Buscar"));
        auto *pReemplazar = new QPushButton(Drafton::tr("Reemplazar todo"));
        for (QPushButton *pBoton : {pBuscar, pReemplazar}) {
            // textChanged isn't emitted for the initial empty text, so the buttons must start
            // disabled. Busca() and Reemplaza() thus get a text that isn't empty.
            pBoton->setEnabled(false);
            connect(m_pTexto, &QLineEdit::textChanged, pBoton,
                    [pBoton](QString const &szTexto) { pBoton->setEnabled(!szTexto.isEmpty()); });
        }
        // click() does nothing on a disabled button, so Return in an empty field doesn't search.
        connect(m_pTexto, &QLineEdit::returnPressed, pBuscar, &QPushButton::click);
        connect(pBuscar, &QPushButton::clicked, this, &PanelBuscarEnFicheros::Busca);
        connect(pReemplazar, &QPushButton::clicked, this, &PanelBuscarEnFicheros::Reemplaza);
        auto *pFilas = new QGridLayout;
        pFilas->setContentsMargins(6, 4, 6, 4);
        pFilas->setHorizontalSpacing(6);
        pFilas->setVerticalSpacing(4);
        QWidget *const apWidgets[] = {m_pTexto, pBuscar, m_pMayusculas, m_pNuevo, pReemplazar, m_pHeredados};
        for (int n = 0; n < int(std::size(apWidgets)); n++)
            pFilas->addWidget(apWidgets[n], n / 3, n % 3);
        return pFilas;
    }

    Qt::CaseSensitivity GetMayusculas() const { return m_pMayusculas->isChecked() ? Qt::CaseSensitive : Qt::CaseInsensitive; }

    void Muestra(bool bHallado)
    {
        m_pArbol->expandAll();
        m_pArbol->setCurrentIndex(m_pModel->CalculaIndex(0, 0));
        if (bHallado)
            m_pArbol->setFocus();
        else
            m_ventana.Informa(Drafton::tr("No se ha encontrado \"%1\" en los scripts de %2")
                                  .arg(m_pTexto->text(), m_ventana.GetCajaActual()->m_szNombre));
    }

    // Asks for the passwords of the inherited boxes, as the results show lines of their scripts.
    bool PideAccesoHeredadas(VCMapCaja const *pCaja) const
    {
        QList<VCMapCaja const *> cajas;
        pCaja->GetAllCajasHeredadas(cajas);
        // Stops at the first refusal, so no more passwords are asked for. Without inherited boxes
        // the result is true.
        return std::all_of(cajas.cbegin(), cajas.cend(), [this](VCMapCaja const *pHeredada) {
            return m_ventana.GetSolucion().PideAcceso(const_cast<VCMapCaja *>(pHeredada));
        });
    }

    void Busca()
    {
        // Passwords are asked for if the check box is set. A refusal clears it, and the search
        // goes on in the box's own scripts.
        const bool bHeredadas = m_pHeredados->isChecked() && PideAccesoHeredadas(m_ventana.GetCajaActual());
        m_pHeredados->setChecked(bHeredadas);
        // Set after the password questions, which would otherwise appear under a wait cursor.
        const VCWaitCursor espera;
        m_pModel->SetCaja(m_ventana.GetCajaActual());
        Muestra(m_pModel->BuscarEnContenidoFiles(m_pTexto->text(), GetMayusculas(), bHeredadas));
    }

    int CuentaEnHeredadas() const
    {
        // A separate model keeps the counting away from the results on show.
        VCFoundInFilesModel model;
        model.SetCaja(m_ventana.GetCajaActual());
        const auto cuenta = [&](bool bHeredadas) {
            model.BuscarEnContenidoFiles(m_pTexto->text(), GetMayusculas(), bHeredadas);
            return model.rowCount();
        };
        // The top rows are scripts, not places: 7 with the inherited boxes and 5 without give 2.
        // Each call searches anew, so their order doesn't matter.
        return m_pHeredados->isChecked() ? cuenta(true) - cuenta(false) : 0;
    }

    void Reemplaza()
    {
        VCMapCaja *pCaja = m_ventana.GetCajaActual();
        // arg() with several strings replaces them in one pass, so a "%2" typed by the user stays
        // as typed.
        QString szPregunta = Drafton::tr("¿Reemplazar \"%1\" por \"%2\" en todos los scripts de %3? No se puede deshacer.")
                                       .arg(m_pTexto->text(), m_pNuevo->text(), pCaja->m_szNombre);
        if (const int nHeredados = CuentaEnHeredadas()) {
            szPregunta += QLatin1String("\n\n") + Drafton::tr("Los proyectos heredados quedan como están: %n de sus scripts lo contienen.",
                                                              nullptr, nHeredados);
        }
        // Escaped, so that a "<" in the texts is shown as typed and not read as markup. The lock
        // is tried only after a Yes.
        if (QMessageBox::question(this, Drafton::tr("Reemplazar todo"),
                                  Qt::convertFromPlainText(szPregunta, Qt::WhiteSpaceNormal)) != QMessageBox::Yes
            || !m_ventana.GetSolucion().Bloquea(pCaja))
            return;
        // Comes after the lock, because that may read the box again.
        m_pModel->SetCaja(pCaja);
        Muestra(m_pModel->ReemplazarEnContenidoFiles(m_pTexto->text(), GetMayusculas(), m_pNuevo->text()));
        // Open editors may still hold the text from before the replacement.
        for (VCEditScript *pEditor : m_ventana.findChildren<VCEditScript *>())
            pEditor->reload();
    }

    void Abre(QModelIndex const &index)
    {
        // Copies: opening may change the rows.
        VCFoundInFile const *pHallado = m_pModel->getFoundInFile(index);
        const int nLugar = index.parent().isValid() ? index.row() : 0;
        // value() gives 0 for a missing place, and the test on nLinea below then leaves the cursor
        // alone.
        const int nLinea = pHallado->m_anLineas.value(nLugar), nColumna = pHallado->m_anColumnas.value(nLugar);
        // Taken from the model and not from the field, which may have been edited since the
        // search.
        const int nLongitud = m_pModel->GetTexto().size();
        const QString szPath = pHallado->m_szPath;
        VCMapObjeto *pManejador = VCFoundInFilesModel::GetManejador(pHallado);
        if (szPath.isEmpty() && !pManejador)
            return m_ventana.Informa(Drafton::tr("Ya no está en este proyecto."));
        QWidget *pVista = pManejador ? m_ventana.AbreObjeto(pManejador) : AbreFichero(m_ventana, szPath);
        if (auto *pEditor = qobject_cast<VCEditScript *>(pVista); pEditor && nLinea > 0)
            pEditor->SetPos(nLinea, nColumna, nLongitud);
    }

    VCVentanaEntorno &m_ventana;
    VCFoundInFilesModel *m_pModel = new VCFoundInFilesModel(this);
    QLineEdit *m_pTexto = new QLineEdit;
    QCheckBox *m_pMayusculas = new QCheckBox(Drafton::tr("Distinguir mayúsculas"));
    QCheckBox *m_pHeredados = new QCheckBox(Drafton::tr("Proyectos heredados"));
    QLineEdit *m_pNuevo = new QLineEdit;
    VCTreeView *m_pArbol = new VCTreeView;
};

void AddPanelBuscarEnFicheros(VCVentanaEntorno &v)
{
    auto *pPanel = new PanelBuscarEnFicheros(v);
    // Starts hidden; Pide() brings it up.
    v.AddDock("BuscarEnFicheros", Drafton::tr("Buscar en scripts"), pPanel, Qt::BottomDockWidgetArea, {}, "Mensajes")->hide();
    v.AddComando({VCComando::eEditar, 330, Drafton::tr("Buscar y reemplazar en scr&ipts"), "tg_buscar_infiles",
                  Qt::CTRL + Qt::SHIFT + Qt::Key_F, VCComando::eConCaja, [pPanel] { pPanel->Pide(); }});
}

const VCExtension extensionBuscarEnFicheros(410, AddPanelBuscarEnFicheros);
}
