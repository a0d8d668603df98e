/*
 * Lets the user pick a table in a read-only schema and loads the records reached from the current
 * processor by a path between tables. The control draws the schema and signals the table
 * activated; the dialog finds the paths, accepts at once if one remains, and otherwise lists them
 * for a choice. After acceptance, RunSenda follows the stored path step by step and opens its
 * result with the stored view. The descriptions serve both as list texts and as the key that
 * removes duplicate paths.
 */
#include "vcesquemarundlg.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "controls/comandoslista.h"
#include "editviews/base/edicion.h"
#include "editviews/schema/vcesquemascene.h"
#include "editviews/schema/vcesquematablanode.h"
#include "palabras.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "shell/vcgestorrecursos.h"
#include <QGraphicsView>
#include <QIcon>
#include <QLabel>
#include <QListWidget>
#include <QPushButton>
#include <QScreen>
#include <QSet>
#include <QVBoxLayout>

VCEsquemaRunControl::VCEsquemaRunControl(VCMapObjeto const *pEsquema, VCProcesador *pProcesador, QWidget *pParent)
    : QFrame(pParent), m_pEsquema(pEsquema), m_pProcesador(pProcesador)
{
    constexpr int nMargen = 6;
    QIcon icono = GetIconoTipo(EMITipoMapObjeto::Esquema);
    GetIconoEsquema(pEsquema, icono);
    setWindowIcon(icono);
    setWindowTitle(pEsquema->GetNombre());
    auto *pEscena = new VCEsquemaScene(this);
    pEscena->m_bEditable = false;
    // Init takes a non-const object, hence the cast; the scene has already been marked as not
    // editable.
    pEscena->Init(const_cast<VCMapObjeto *>(pEsquema));
    // With items 200 high, the scene becomes 212 high and m_nAltoMaximo 218, which is the limit
    // applied once the list of paths appears.
    pEscena->setSceneRect(pEscena->itemsBoundingRect().adjusted(-nMargen, -nMargen, nMargen, nMargen));
    m_nAltoMaximo = int(pEscena->height()) + nMargen;
    if (VCEsquemaTablaNode *pInicio = pEscena->GetNodoTabla(GetTablaInicio()))
        pInicio->m_bTablaInicio = true;
    connect(pEscena, &VCEsquemaScene::tablaActivada, this, &VCEsquemaRunControl::tablaActivada);

    auto *pVista = new QGraphicsView(pEscena);
    pVista->setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins({});
    pLayout->addWidget(pVista);
    setFocusProxy(pVista);
}

// Null if the processor has no record. The methods that put the start table's name into a text
// need it to be non-null.
VCMapObjeto const *VCEsquemaRunControl::GetTablaInicio() const
{
    VCFicha const *pFicha = m_pProcesador->GetFicha();
    return pFicha ? pFicha->m_pRegistro->GetMapTabla() : nullptr;
}

// --- The dialog ----------------------------------------------------------------------------------------------------------

VCEsquemaRunDlg::VCEsquemaRunDlg(VCMapObjeto const *pEsquema, VCProcesador *pProcesador, QWidget *pParent)
    : VCDialog(pEsquema->GetNombre(), pParent, QString(), Qt::Dialog | Qt::WindowTitleHint)
    , m_pControl(new VCEsquemaRunControl(pEsquema, pProcesador, this))
    , m_pTitulo(new QLabel(QLatin1Char(' ') + tr("Seleccione un camino")))
    , m_pSendas(new QListWidget)
{
    setWindowIcon(m_pControl->windowIcon());
    QFont font = m_pTitulo->font();
    font.setBold(true);
    // QFont::pointSize returns -1 for a font set in pixels, so the real size is taken from
    // QFontInfo.
    font.setPointSize(QFontInfo(font).pointSize() + 2);
    QPalette paleta = m_pTitulo->palette();
    paleta.setColor(QPalette::WindowText, Qt::darkBlue);
    m_pTitulo->setFont(font);
    m_pTitulo->setPalette(paleta);
    m_pTitulo->setTextFormat(Qt::PlainText);
    m_pTitulo->setFrameStyle(QFrame::StyledPanel | QFrame::Plain);
    m_pTitulo->setMinimumHeight(m_pTitulo->sizeHint().height() + 4);
    auto *pCerrar = new QPushButton(tr("Cerrar"));
    pCerrar->setAutoDefault(false);                       // Return must choose a path, not close the dialog

    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(m_pControl, 35);
    pLayout->addWidget(m_pTitulo);
    pLayout->addWidget(m_pSendas, 10);
    pLayout->addWidget(pCerrar, 0, Qt::AlignRight);
    // Both stay hidden until a table turns out to have several paths.
    m_pTitulo->hide();
    m_pSendas->hide();
    resize(sizeHint().boundedTo(screen()->availableSize() * 0.9));
    setFocusProxy(m_pControl);
    m_pControl->setFocus();
    connect(pCerrar, &QPushButton::clicked, this, &QDialog::reject);
    connect(m_pControl, &VCEsquemaRunControl::tablaActivada, this, &VCEsquemaRunDlg::onTablaActivada);
    connect(m_pSendas, &QListWidget::itemActivated, this, &VCEsquemaRunDlg::onSendaActivated);
}

bool caseSendasMasCercanas(VCSenda const &una, VCSenda const &otra) { return una.size() < otra.size(); }

// Leaves the list of paths unchanged if no path leads to the table, or if the schema has no view for it.
void VCEsquemaRunDlg::onTablaActivada(VCMapObjeto *pMOTabla)
{
    VCMapObjeto const *pNodo = pMOTabla ? GetNodoTablaEnEsquema(m_pControl->m_pEsquema, pMOTabla) : nullptr;
    VCMapObjeto const *pVista = pNodo ? GetIDObjetoPVCEsquemaItem(pNodo).GetMapObjeto() : nullptr;
    QList<VCSenda> sendas;
    if (!pVista || !GetSendaEntreTablas(m_pControl->m_pEsquema, m_pControl->GetTablaInicio(), pMOTabla, sendas))
        return;
    // Shortest first, so sendas.first() is the most direct path. Paths of equal length keep the
    // order in which they were found.
    std::stable_sort(sendas.begin(), sendas.end(), caseSendasMasCercanas);
    // Keeps one of several paths with the same description. For example, two indexes that begin with the same
    // master result in two paths to the same records.
    QSet<QString> leidas;
    sendas.erase(std::remove_if(sendas.begin(), sendas.end(), [&](VCSenda const &senda) {
        // A set that doesn't grow has met the description before: for A, B, A the size goes 0 to
        // 1, 1 to 2, then stays at 2, and the third path is removed. The first of each group
        // stays.
        const int nAntes = leidas.size();
        leidas.insert(CalculaDescripcionSenda(senda));
        return leidas.size() == nAntes;
    }), sendas.end());
    m_aSendas = sendas;
    // The shortest path is the initial choice; onSendaActivated replaces it if the user picks from
    // the list.
    m_aSenda = sendas.first();
    m_pMOPVC = pVista;
    if (sendas.size() == 1)
        accept();
    else
        MuestraSendas(pMOTabla);
}

void VCEsquemaRunDlg::MuestraSendas(VCMapObjeto const *pDestino)
{
    const QIcon icono = GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_listasalida);
    m_pSendas->clear();
    // Each item carries its index in m_aSendas, so the list has to be rebuilt whenever m_aSendas
    // changes.
    for (int n = 0; n < m_aSendas.size(); n++)
        (new QListWidgetItem(icono, CalculaDescripcionSenda(m_aSendas.at(n)), m_pSendas))->setData(Qt::UserRole, n);
    m_pTitulo->setText(QLatin1Char(' ')
                       + tr("Seleccione uno de los caminos de %1 a %2").arg(m_pControl->GetTablaInicio()->GetNombre(), pDestino->GetNombre()));
    // True only on the first call. Later tables just replace the items and the title, and the
    // dialog doesn't grow again.
    if (!std::exchange(m_bPrimeraVez, false))
        return;
    // Capping the schema at its own height leaves the remaining space to the list of paths.
    m_pControl->setMaximumHeight(m_pControl->m_nAltoMaximo);
    m_pTitulo->show();
    m_pSendas->show();
    // With a title 30 high and a spacing of 6, the dialog grows by 24 in width and by 96 + 30 + 12
    // = 138 in height.
    resize(size() + QSize(24, 96 + m_pTitulo->minimumHeight() + 2 * layout()->spacing()));
}

void VCEsquemaRunDlg::onSendaActivated(QListWidgetItem *pItem)
{
    m_aSenda = m_aSendas.value(pItem->data(Qt::UserRole).toInt());
    accept();
}

// --- Following a path ----------------------------------------------------------------------------------------------------

static bool EsPasoPlural(VCMapObjeto const *pPaso) { return pPaso->GetTipo() == EMITipoMapObjeto::Historico; }

// Null if the processor isn't a list; RunSenda then loads nothing.
VCProcesadorLista *VCEsquemaRunDlg::GetLista() const { return qobject_cast<VCProcesadorLista *>(m_pControl->m_pProcesador); }

// Tells whether the path starts from the current record alone rather than from all the records of
// the list. This needs a plural first step, a list processor and a current record. RunSenda and
// the descriptions share this test, so the text matches what is loaded.
bool VCEsquemaRunDlg::EmpiezaEnFicha(VCSenda const &senda) const
{
    return !senda.isEmpty() && EsPasoPlural(senda.first()) && GetLista() && GetDirActual(*GetLista());
}

// Returns a new list that the caller owns, or null if the path is empty or a step fails. The
// dialog's own processor is only the starting point and is never released here.
VCProcesador *VCEsquemaRunDlg::RunSenda()
{
    std::unique_ptr<VCProcesadorLista> pUltima;
    VCProcesadorLista *pLista = GetLista();
    for (int n = 0; pLista && n < m_aSenda.size(); n++) {
        VCIdentificadorPrimario const &id = m_aSenda.at(n)->GetIdentificador();
        if (!EsPasoPlural(m_aSenda.at(n)))
            pLista = CargaMaestros(*pLista, id);
        else if (n == 0 && EmpiezaEnFicha(m_aSenda))
            pLista = pLista->CargarHistorico(unsigned(pLista->m_nDirActual), id, true);
        else
            pLista = pLista->CargarHistoricoTodos(id, true, false);
        // The previous list is freed only now, because the step has just read from it. If the step
        // returned null, this also frees the last good list, and the null ends the loop.
        pUltima.reset(pLista);
    }
    if (pUltima)
        pUltima->InitObjetoMain(m_pMOPVC);
    return pUltima.release();
}

// --- Descriptions of a path ----------------------------------------------------------------------------------------------

bool sonDistintosTolerante(QString const &szUno, QString const &szOtro)
{
    // Works on copies because QuitarAcentos edits its argument in place. "Clientes" and "CLIENTES"
    // count as equal, so the result is false.
    QString szA = szUno, szB = szOtro;
    QuitarAcentos(szA);
    QuitarAcentos(szB);
    return szA.compare(szB, Qt::CaseInsensitive) != 0;
}

// Returns the name of the table that the step leads to. Adds the step's own name if the two differ.
static QString GetNombrePaso(VCMapObjeto const *pPaso)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla,
                                                          EsPasoPlural(pPaso) ? GetIDTablaHistorico(pPaso) : GetIDTablaEnlazada(pPaso));
    const QString szPaso = pPaso->GetNombre();
    if (!pTabla)
        return szPaso;
    // Compared with both plural and singular: for table "Clientes", singular "Cliente", a step
    // "cliente" gives "Clientes", while "Pagador" gives "Clientes (Pagador)".
    const bool bPropio = sonDistintosTolerante(szPaso, pTabla->GetNombre())
        && sonDistintosTolerante(szPaso, GetNombreSingularTabla(pTabla).GetCurrentString(true));
    return bPropio ? QStringLiteral("%1 (%2)").arg(pTabla->GetNombre(), szPaso) : pTabla->GetNombre();
}

QString VCEsquemaRunDlg::GetNombreInicio(VCSenda const &senda) const
{
    VCMapObjeto const *pTabla = m_pControl->GetTablaInicio();
    return EmpiezaEnFicha(senda) ? GetNombreSingularTabla(pTabla).GetCurrentString(true) : pTabla->GetNombre();
}

// Reads from the destination back to the start, hence the prepend. From one Cliente through
// Pedidos to Facturas it gives "Facturas" de los "Pedidos" del "Cliente"; from the whole list it
// ends in de los "Clientes".
QString VCEsquemaRunDlg::CalculaDescripcionSenda(VCSenda const &senda) const
{
    const auto citado = [](QString const &szNombre) -> QString { return QLatin1Char('"') + szNombre + QLatin1Char('"'); };
    QStringList aszPasos;
    for (VCMapObjeto const *pPaso : senda)
        aszPasos.prepend(citado(GetNombrePaso(pPaso)));
    return aszPasos.join(tr(" de los ")) + (EmpiezaEnFicha(senda) ? tr(" del ") : tr(" de los ")) + citado(GetNombreInicio(senda));
}

// Reads forwards, unlike the description: Cliente -> Pedidos -> Facturas.
QString VCEsquemaRunDlg::CalculaNombreSenda(VCSenda const &senda) const
{
    QString szNombre = GetNombreInicio(senda);
    for (VCMapObjeto const *pPaso : senda)
        szNombre += QLatin1String(" -> ") + GetNombrePaso(pPaso);
    return szNombre;
}
