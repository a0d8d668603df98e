/*
 * Puts one basket grid above a label that shows the texts sent to the basket. The label is hidden
 * at first, appears when the grid emits a text and disappears again on an empty one. Init must
 * succeed before the grid has a basket to show.
 */
#include "vccestadock.h"
#include "model/vcmapobjeto.h"
#include "vcrejillacesta.h"
#include <QLabel>
#include <QVBoxLayout>

VCCestaDock::VCCestaDock(QWidget *pParent)
    : QWidget(pParent)
    , m_pRejilla(new VCRejillaCesta(this))
    , m_pMensaje(new QLabel(this))
{
    m_pMensaje->setTextFormat(Qt::PlainText);
    m_pMensaje->setAlignment(Qt::AlignCenter);
    m_pMensaje->setAutoFillBackground(true);
    QPalette paleta = m_pMensaje->palette();
    // The disabled colours are left as they are.
    for (const QPalette::ColorGroup eGrupo : {QPalette::Active, QPalette::Inactive}) {
        paleta.setColor(eGrupo, QPalette::WindowText, QColor(255, 255, 232));
        paleta.setColor(eGrupo, QPalette::Window, QColor(72, 72, 72));
    }
    m_pMensaje->setPalette(paleta);
    // With the text centred, the 6 extra pixels leave 3 above and 3 below a single line.
    m_pMensaje->setMinimumHeight(m_pMensaje->sizeHint().height() + 6);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(m_pRejilla, 1);
    pLayout->addWidget(m_pMensaje);
    // Focus given to this widget goes to the grid, so the keyboard works there at once.
    setFocusProxy(m_pRejilla);
    m_pMensaje->hide();
    connect(m_pRejilla, &VCRejillaCesta::mensaje, m_pMensaje, [this](QString const &szTexto) {
        m_pMensaje->setText(szTexto);
        m_pMensaje->setVisible(!szTexto.isEmpty());
    });
}

bool VCCestaDock::Init(VCMapObjeto const *pCesta, VCMainSucursalRunApp *pSucursal)
{
    // On failure the title and the icon stay unset.
    if (!m_pRejilla->InitCesta(pCesta, pSucursal))
        return false;
    setWindowTitle(tr("Cestas de %1").arg(m_pRejilla->GetMapTabla()->GetNombre()));
    QString szIcono;
    pCesta->GetMapInfoMimeSourceIcos(szIcono, 0);
    setWindowIcon(QIcon(szIcono));
    return true;
}

VCProcesadorListaClient *VCCestaDock::CrearProcesadorListaSelect() { return m_pRejilla->CrearProcesadorListaSelect(); }
VCPVControl *VCCestaDock::GetPVControl() const { return m_pRejilla; }
