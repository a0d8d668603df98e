#include "vceditbrowserreffont.h"
#include "boxes/vcmapcaja.h"
#include "shell/vcgestorrecursos.h"
#include <QActionGroup>
#include <QBoxLayout>
#include <QFontDialog>
#include <QLabel>
#include <QMenu>
#include <QPainter>
#include <QStyle>
#include <QToolButton>

VCEditBrowserRefFont::VCEditBrowserRefFont(QWidget *pParent, VCMapCaja const *pCaja)
    : VLineEditBrowser(pParent, true), m_pMuestra(new QLabel(tr("AaBbYyZz"))), m_pGrupo(new QActionGroup(this))
{
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_fuente));
    m_pEditor->setReadOnly(true);
    m_pMuestra->setAutoFillBackground(true);
    m_pMuestra->setMinimumSize(1, 1);                        // a large font must not displace the line
    m_pMuestra->setSizePolicy(QSizePolicy::Maximum, QSizePolicy::Ignored);
    m_pMuestra->setContentsMargins(3, 0, 3, 0);
    m_pLayout->insertWidget(1, m_pMuestra);
    CreateActionsAndMenu(pCaja);
}

void VCEditBrowserRefFont::CreateActionsAndMenu(VCMapCaja const *pCaja)
{
    auto *pMenu = new QMenu(this);
    const auto anade = [this, pMenu](QIcon const &icono, QString const &szTexto) {
        QAction *pAction = m_pGrupo->addAction(pMenu->addAction(icono, szTexto));
        pAction->setCheckable(true);
        return pAction;
    };
    m_pSistema = anade(QIcon(), tr("Sistema"));
    m_pSistema->setMenu(CreaMenuSistema());
    m_pPersonalizada = anade(QIcon(), tr("Personalizada..."));

    QMap<QString, QFont> definidas;
    if (pCaja)
        pCaja->CargaAllDefinesFontUid(definidas);
    if (!definidas.isEmpty())
        pMenu->addSeparator();
    for (auto it = definidas.cbegin(); it != definidas.cend(); ++it) {
        VCFont font;
        font.setDefineFont(it.key());
        anade(GetIconoFuente(*it), font.getDescripcion())->setData(it.key());
    }
    connect(m_pGrupo, &QActionGroup::triggered, this, &VCEditBrowserRefFont::OnMenu);
    connect(m_pPersonalizada, &QAction::triggered, this, &VCEditBrowserRefFont::OnFuentePersonalizada);
    m_pBoton->setMenu(pMenu);
}

QMenu *VCEditBrowserRefFont::CreaMenuSistema()
{
    const std::pair<QString, QKeySequence> aFilas[eEntradas] = {
        {tr("Normal"), {}}, {tr("Negrita"), QKeySequence::Bold}, {tr("Cursiva"), QKeySequence::Italic}, {tr("Negrita cursiva"), {}},
        {tr("Tachado"), {}}, {tr("Subrayado"), QKeySequence::Underline},
        {tr("Tamaño normal"), tr("Ctrl+0")}, {tr("Aumentar tamaño"), QKeySequence::ZoomIn},
        {tr("Reducir tamaño"), QKeySequence::ZoomOut},
    };
    auto *pMenu = new QMenu(this);
    for (int n = 0; n < eEntradas; n++) {
        if (n == eTachado || n == eTamanoNormal)
            pMenu->addSeparator();
        QAction *pAction = m_apEntradas[n] = pMenu->addAction(aFilas[n].first);
        pAction->setShortcut(aFilas[n].second);
        pAction->setCheckable(n < eTamanoNormal);
        connect(pAction, &QAction::triggered, this, [this, pAction] { OnSubmenuSistema(pAction); });
    }
    return pMenu;
}

QIcon VCEditBrowserRefFont::GetIconoFuente(QFont font) const
{
    const int nLado = style()->pixelMetric(QStyle::PM_SmallIconSize), nMarco = style()->pixelMetric(QStyle::PM_DefaultFrameWidth);
    QPixmap letra(QSize(nLado, nLado) * devicePixelRatioF());
    letra.setDevicePixelRatio(devicePixelRatioF());
    letra.fill(Qt::transparent);
    font.setPixelSize(nLado);
    QPainter pintor(&letra);
    pintor.setFont(font);
    pintor.drawText(nMarco, nLado - nMarco, QStringLiteral("A"));
    pintor.end();
    return letra;
}

void VCEditBrowserRefFont::SetFont(VCFont const &font)
{
    m_font = font;
    const QFont vista = font.getFont();
    const bool bSistema = font.m_nTipo == VCFont::Sistema;
    setText(font.getDescripcion());
    setCursorPosition(0);
    m_pMuestra->setFont(vista);

    const int nEstilo = (vista.weight() >= 58 ? eNegrita : 0) | (vista.italic() ? eCursiva : 0);
    for (int n = eNormal; n <= eNegritaCursiva; n++)
        m_apEntradas[n]->setChecked(bSistema && n == nEstilo);
    m_apEntradas[eTachado]->setChecked(bSistema && vista.strikeOut());
    m_apEntradas[eSubrayado]->setChecked(bSistema && vista.underline());

    if (font.m_nTipo != VCFont::Definida)
        return (bSistema ? m_pSistema : m_pPersonalizada)->setChecked(true);
    for (QAction *pAction : m_pGrupo->actions()) {
        if (pAction->data() == font.getDefine())
            pAction->setChecked(true);
    }
}

void VCEditBrowserRefFont::Elige(VCFont const &font)
{
    SetFont(font);
    emit editingFinished();
}

void VCEditBrowserRefFont::OnSubmenuSistema(QAction *pAction)
{
    bool bNegrita = false, bCursiva = false, bTachado = false, bSubrayado = false;
    double dPuntos = 0;
    m_font.getSistemaFont(bNegrita, bCursiva, bTachado, bSubrayado, dPuntos);
    switch (const auto nEntrada = std::find(m_apEntradas.cbegin(), m_apEntradas.cend(), pAction) - m_apEntradas.cbegin()) {
    case eTachado: bTachado = pAction->isChecked(); break;
    case eSubrayado: bSubrayado = pAction->isChecked(); break;
    case eTamanoNormal: dPuntos = 0; break;
    case eAumentar: dPuntos += 0.5; break;
    case eReducir: dPuntos -= 0.5; break;
    default:
        bNegrita = nEntrada & eNegrita;
        bCursiva = nEntrada & eCursiva;
    }
    VCFont font;
    font.setSistemaFont(bNegrita, bCursiva, bTachado, bSubrayado, dPuntos);
    Elige(font);
}

void VCEditBrowserRefFont::OnMenu(QAction *pAction)
{
    if (!pAction->data().isValid())
        return;
    VCFont font;
    font.setDefineFont(pAction->data().toString());
    Elige(font);
}

void VCEditBrowserRefFont::OnFuentePersonalizada()
{
    bool bAceptada = false;
    const QFont font = QFontDialog::getFont(&bAceptada, m_font.getFont(), this, QString(), QFontDialog::DontUseNativeDialog);
    if (bAceptada)
        Elige(font);
    else
        SetFont(m_font);                                     // restores the check mark, which the menu has moved
}

void VCEditBrowserRefFont::onPressBrowser()
{
    m_pBoton->showMenu();
}
