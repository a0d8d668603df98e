// Script editors as views, and what the status bar shows for them: a search field and the position of the cursor.
#include "editoresscript.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "browse/filebank/vcbankdirmodel.h"
#include "catalogue/processes/eventoslot.h"
#include "formula/vcformula.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "model/filaobjeto.h"
#include "properties/script/vceditscript.h"
#include <QBoxLayout>
#include <QCheckBox>
#include <QKeyEvent>
#include <QLabel>
#include <QLineEdit>
#include <QStatusBar>

// Builds script editors for event handlers and for files, and hooks both kinds up to the window
// through one helper. AbreFichero() is the way in for files: it finds the path's box, gets access,
// tries the lock, and looks the file up again before it opens a view. GetSendaScript() and
// AbreScriptDe() supply it with paths taken from an object's properties. The status bar widget
// follows the current view, and its three commands act on the editor it holds at that moment.
static VCEditScript *EnlazaEditorScript(VCEditScript *pEditor, VCVentanaEntorno &v)
{
    // With pEditor as context, the connection ends when the editor is destroyed, so the captured
    // pointer can't dangle.
    QObject::connect(&v, &VCVentanaEntorno::bloqueoCambiado, pEditor, [pEditor] { pEditor->setReadOnly(false); });
    // Queued: locking the box may read it again, which closes its editors.
    QObject::connect(pEditor, &VCEditScript::openScript, &v, [&v](QString const &szPath) { AbreFichero(v, szPath); },
                     Qt::QueuedConnection);
    return pEditor;
}

bool EsManejadorJavaScript(VCMapObjeto const *pManejador)
{
    return GetLenguajeEventoSlot(pManejador) == VCFormula::eJavaScript;
}

// The editor is closed if its handler changes to another language.
QWidget *NuevoEditorDeManejador(VCMapObjeto *pManejador, VCVentanaEntorno &v)
{
    VCEditScript *pEditor = EnlazaEditorScript(new VCEditScript(pManejador), v);
    QObject::connect(&v, &VCVentanaEntorno::comandosActualizados, pEditor, [&v, pEditor] {
        if (pEditor->GetMapObjeto() && !EsManejadorJavaScript(pEditor->GetMapObjeto()))
            v.CierraVistas([pEditor](QWidget *pVista) { return pVista == pEditor; });
    });
    return pEditor;
}

// The title of the tab changes with the file's name and the box's lock.
static QWidget *NuevoEditorDeFichero(VCMapCaja *pCaja, VCBankFile *pFichero, VCVentanaEntorno &v)
{
    VCEditScript *pEditor = EnlazaEditorScript(new VCEditScript(pCaja, pFichero), v);
    // Gets the file from the editor at each call instead of capturing the parameter, and does
    // nothing once the editor has no file.
    const auto rotula = [&v, pEditor] {
        VCBankFile const *pFichero = pEditor->GetBankFile();
        if (!pFichero)
            return;
        const bool bSoloLectura = pEditor->GetEditor() && pEditor->GetEditor()->isReadOnly();
        const QString szTitulo = bSoloLectura ? Drafton::tr("%1 (solo lectura)").arg(pFichero->m_szNombre) : pFichero->m_szNombre;
        if (pEditor->windowTitle() == szTitulo)
            return;
        pEditor->setWindowTitle(szTitulo);
        v.ModificaVistaMDI(pEditor, QIcon(VCBankDirModel::GetPathIconItem(pFichero)), szTitulo);
    };
    // Connected after the slot in EnlazaEditorScript(), and Qt calls slots in order of connection,
    // so the title reads the read-only state that setReadOnly() has left.
    QObject::connect(&v, &VCVentanaEntorno::bloqueoCambiado, pEditor, rotula);
    QObject::connect(&pCaja->m_bankDir, &VCBankItem::signalModified, pEditor, rotula);
    // Queued because the editor isn't a view of the window until AbreVista() has received it from
    // the factory.
    QMetaObject::invokeMethod(pEditor, rotula, Qt::QueuedConnection);
    return pEditor;
}

VCEditScript *AbreFichero(VCVentanaEntorno &v, QString const &szPath)
{
    VCMapCaja *pCaja = nullptr;
    if (GetEstibador()->GetFileScript(szPath, &pCaja)) {
        if (!v.GetSolucion().PideAcceso(pCaja))
            return nullptr;
        // A failed lock doesn't stop the opening: the user is told why, and the file is shown
        // read-only.
        if (!v.GetSolucion().Bloquea(pCaja, false))
            v.Informa(VCSolucionAbierta::GetMotivoSoloLectura(pCaja));
    }
    auto *pFichero = qobject_cast<VCBankFile *>(GetEstibador()->GetFileScript(szPath));      // the box may have been read again
    // For an unknown path pFichero is null and the test ends there, so EsAccesible() isn't called
    // with a null box.
    if (!pFichero || !VCSolucionAbierta::EsAccesible(pCaja)) {
        v.Informa(Drafton::tr("No existe el fichero %1").arg(GetEstibador()->ObtenerPathLegibleFileScript(szPath)));
        return nullptr;
    }
    // The factory captures locals by reference, so it must run before this function returns.
    QWidget *pVista = v.AbreVista(pFichero, pCaja, QIcon(VCBankDirModel::GetPathIconItem(pFichero)), pFichero->m_szNombre,
                                  [&] { return NuevoEditorDeFichero(pCaja, pFichero, v); });
    pVista->setFocus();
    return static_cast<VCEditScript *>(pVista);
}

QString GetSendaScript(VCMapObjeto const *pObjeto, int nFila)
{
    const VCFilaObjeto fila(pObjeto, nFila);
    // A property whose effective type isn't a script path gives an empty string, which
    // AbreScriptDe() takes as a sign to go on.
    QString szSenda = fila.eEfectivo == EMITipoDeDato::SendaScript ? fila.Texto() : QString();
    if (VCMapCaja const *pCaja = pObjeto->GetCaja())
        pCaja->ResolverMacrosJavaScript_Path(szSenda);
    return szSenda;
}

QWidget *AbreScriptDe(VCVentanaEntorno &v, VCMapObjeto const *pObjeto)
{
    // The first property with a path decides: if numbers 1 and 4 hold one, 1 is opened, and a
    // failure there doesn't lead to 4.
    for (int n = 0; n < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); n++) {
        const QString szSenda = GetSendaScript(pObjeto, n);
        if (!szSenda.isEmpty())
            return AbreFichero(v, szSenda);
    }
    return nullptr;
}

namespace {

// Widgets at the right of the status bar, for the current script editor.
class BarraScript : public QWidget
{
public:
    explicit BarraScript(VCVentanaEntorno &ventana) : m_ventana(ventana)
    {
        m_pTexto->setObjectName(QStringLiteral("BuscarEnScript"));
        m_pTexto->setPlaceholderText(Drafton::tr("Buscar en el texto"));
        m_pTexto->setFixedWidth(220);
        auto *pLayout = new QHBoxLayout(this);
        pLayout->setContentsMargins(0, 0, 6, 0);
        pLayout->setSpacing(12);
        // The widgets are created without a parent; adding them to this layout makes the bar their
        // parent and owner.
        for (QWidget *pWidget : std::initializer_list<QWidget *> {m_pTexto, m_pMayusculas, m_pLinea, m_pColumna})
            pLayout->addWidget(pWidget);
        for (QLabel *pLabel : {m_pLinea, m_pColumna})
            pLabel->setMinimumWidth(fontMetrics().horizontalAdvance(QLatin1String("Col 0000")));
        connect(&ventana, &VCVentanaEntorno::vistaActualCambiada, this, &BarraScript::OnVista);
    }

    VCEditScript *GetScript() const { return m_pScript; }

    void Pide()
    {
        const QString szMarcado = m_pScript->GetEditor()->selectedText();
        // A selection of several lines doesn't fit a one-line field, so the previous text stays.
        if (!szMarcado.isEmpty() && !szMarcado.contains(QLatin1Char('\n')))
            m_pTexto->setText(szMarcado);
        m_pTexto->selectAll();
        m_pTexto->setFocus();
    }

    void Busca(bool bAdelante)
    {
        if (m_pTexto->text().isEmpty())
            return Pide();
        m_pScript->SetBusqueda(m_pTexto->text(), m_pMayusculas->isChecked());
        if (!(bAdelante ? m_pScript->onBuscarNext() : m_pScript->onBuscarPrev()))
            m_ventana.Informa(Drafton::tr("No se ha encontrado \"%1\"").arg(m_pTexto->text()));
    }

private:
    void OnVista(QWidget *pVista)
    {
        // The labels are shared, so the former editor must let go of them before another one
        // writes its position there.
        if (m_pScript)
            m_pScript->SetPanelesStatusBar(nullptr, nullptr);
        auto *pScript = qobject_cast<VCEditScript *>(pVista);
        // A script view without a text editor counts as none, because Pide() uses GetEditor()
        // unchecked.
        m_pScript = pScript && pScript->GetEditor() ? pScript : nullptr;
        setVisible(m_pScript);
        if (!m_pScript)
            return;
        m_pScript->SetPanelesStatusBar(m_pLinea, m_pColumna);
        m_pScript->UpdatePanelesStatusBar();
    }

    // Return and Escape reach the bar because QLineEdit passes on keys it doesn't use. Return
    // searches forward, Shift+Return backward, and Escape goes back to the text.
    void keyPressEvent(QKeyEvent *pEvento) override
    {
        if (pEvento->key() == Qt::Key_Return || pEvento->key() == Qt::Key_Enter)
            Busca(!(pEvento->modifiers() & Qt::ShiftModifier));
        else if (pEvento->key() == Qt::Key_Escape)
            m_pScript->setFocus();
        else
            pEvento->ignore();
    }

    VCVentanaEntorno &m_ventana;
    QPointer<VCEditScript> m_pScript;                    // null if the current view has no script
    QLineEdit *m_pTexto = new QLineEdit;
    QCheckBox *m_pMayusculas = new QCheckBox(Drafton::tr("Distinguir mayúsculas"));
    QLabel *m_pLinea = new QLabel;
    QLabel *m_pColumna = new QLabel;
};

void AddBarraScript(VCVentanaEntorno &v)
{
    using C = VCComando;
    auto *pBarra = new BarraScript(v);
    v.statusBar()->addPermanentWidget(pBarra);
    pBarra->hide();
    // Also false after the editor has been destroyed, as the QPointer is null then, so Pide() and
    // Busca() can count on a script.
    const auto hayScript = [pBarra] { return pBarra->GetScript() != nullptr; };
    v.AddComando({C::eEditar, 300, Drafton::tr("&Buscar en el texto"), "tg_buscar", QKeySequence::Find, C::eSiempre,
                  [pBarra] { pBarra->Pide(); }, hayScript});
    v.AddComando({C::eEditar, 310, Drafton::tr("Buscar el &siguiente"), "tg_buscar_sig", Qt::Key_F3, C::eSiempre,
                  [pBarra] { pBarra->Busca(true); }, hayScript});
    v.AddComando({C::eEditar, 320, Drafton::tr("Buscar el &anterior"), "tg_buscar_ant", Qt::SHIFT + Qt::Key_F3, C::eSiempre,
                  [pBarra] { pBarra->Busca(false); }, hayScript});
}

const VCExtension extensionBarraScript(400, AddBarraScript);
}
