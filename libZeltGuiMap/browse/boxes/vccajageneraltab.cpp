/*
 * Lays out the general properties of a box: the site on top, the data beside the icons and the
 * password below. It holds no logic of its own; VCCajaDialog fills and reads the fields directly
 * through the members. The constructor creates the fields, and the Crea functions set them up and
 * place them in layouts, which hand them over to this widget or to a group box as their parent.
 */
#include "vccajageneraltab.h"
#include "editviews/image/vimageedit.h"
#include "shell/vcgestorrecursos.h"
#include <QBoxLayout>
#include <QGroupBox>
#include <QLabel>
#include <QLineEdit>
#include <QStyle>

VCCajaGeneralTab::VCCajaGeneralTab(QWidget *pParent)
    : QWidget(pParent), m_pIconoSitio(new QLabel), m_pSitio(new QLabel), m_pNombre(new QLineEdit), m_pVersion(new QLineEdit),
      m_pAlias(new QLineEdit), m_pID(new QLineEdit), m_pGuardada(new QLineEdit), m_pHistoria(new QLineEdit),
      m_pIcono32(new VImageEdit(this, true, Qt::AlignRight)), m_pIcono64(new VImageEdit(this, true, Qt::AlignRight)),
      m_pPassword(new QLineEdit), m_pConfirmacion(new QLineEdit)
{
    auto *pFila = new QHBoxLayout;
    pFila->addLayout(CreaDatos(), 1);
    pFila->addLayout(CreaIconos());
    auto *pLayout = new QVBoxLayout(this);
    pLayout->addWidget(CreaGrupoSitio());
    pLayout->addSpacing(5);
    pLayout->addLayout(pFila);
    pLayout->addWidget(CreaGrupoProteccion());
    pLayout->addSpacing(5);
    pLayout->addStretch(1);
    // Follows the rows on the screen, with the icon at the end of its row, instead of the order of
    // creation. The two disabled fields are left out, as they can't take the focus.
    QWidget *const apOrden[] = {m_pNombre, m_pVersion, m_pIcono32, m_pAlias, m_pID, m_pIcono64, m_pPassword, m_pConfirmacion};
    for (size_t n = 1; n < std::size(apOrden); n++)
        setTabOrder(apOrden[n - 1], apOrden[n]);
}

QWidget *VCCajaGeneralTab::CreaGrupoSitio()
{
    // A name that contains something like "<b>" is shown as written and not as formatted text.
    m_pSitio->setTextFormat(Qt::PlainText);
    auto *pGrupo = new QGroupBox(tr("Solución:"));
    auto *pLayout = new QHBoxLayout(pGrupo);
    pLayout->addWidget(m_pIconoSitio);
    pLayout->addWidget(m_pSitio);
    pLayout->addStretch(1);
    return pGrupo;
}

QLayout *VCCajaGeneralTab::CreaDatos()
{
    m_pID->setReadOnly(true);
    // These two are disabled as well as read-only. The identifier is just read-only, so its text
    // can still be selected and copied.
    for (QLineEdit *pFijo : {m_pGuardada, m_pHistoria}) {
        pFijo->setReadOnly(true);
        pFijo->setEnabled(false);
        pFijo->setAlignment(Qt::AlignCenter);
    }
    const std::pair<QString, QWidget *> aCampos[] = {
        {tr("Nombre:"), m_pNombre},     {tr("Versión:"), m_pVersion},
        {tr("Alias:"), m_pAlias},       {tr("Id. del fichero:"), m_pID},
        {tr("Guardada:"), m_pGuardada}, {tr("Nº Historia:"), m_pHistoria}};
    auto *pRejilla = new QGridLayout;
    for (int n = 0; n < int(std::size(aCampos)); n++) {
        // Two fields side by side, each below its label: n = 3, the identifier, has its label in
        // row 2 and its field in row 3, both in column 1.
        pRejilla->addWidget(new QLabel(aCampos[n].first), n / 2 * 2, n % 2);
        pRejilla->addWidget(aCampos[n].second, n / 2 * 2 + 1, n % 2);
    }
    pRejilla->setColumnStretch(0, 3);
    pRejilla->setColumnStretch(1, 1);
    // Keeps the narrow column wide enough for a text as long as this sample, whatever the font.
    pRejilla->setColumnMinimumWidth(1, fontMetrics().horizontalAdvance(QStringLiteral("00000000000.kca")));
    return pRejilla;
}

QLayout *VCCajaGeneralTab::CreaIconos()
{
    // The frame is added because its width depends on the style. With a frame of 1 pixel the
    // editors measure 92x38 and 92x70, a difference in height of 32, like that of the icons.
    const int nMarco = style()->pixelMetric(QStyle::PM_DefaultFrameWidth);
    m_pIcono32->setFixedSize(4 * nMarco + 88, 2 * nMarco + 36);
    m_pIcono64->setFixedSize(4 * nMarco + 88, 2 * nMarco + 68);
    auto *pLayout = new QVBoxLayout;
    pLayout->addWidget(new QLabel(tr("Icono 32x32:")));
    pLayout->addWidget(m_pIcono32);
    pLayout->addWidget(new QLabel(tr("Icono 64x64:")));
    pLayout->addWidget(m_pIcono64);
    return pLayout;
}

QWidget *VCCajaGeneralTab::CreaGrupoProteccion()
{
    // Neither field shows what is typed, so a slip shows up just when EsPasswordConfirmada()
    // compares the two.
    m_pPassword->setEchoMode(QLineEdit::Password);
    m_pConfirmacion->setEchoMode(QLineEdit::Password);
    auto *pLlave = new QLabel;
    pLlave->setPixmap(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_llave, 0).pixmap(16));
    auto *pGrupo = new QGroupBox(tr("Protección contra edición"));
    auto *pRejilla = new QGridLayout(pGrupo);
    pRejilla->addWidget(pLlave, 0, 0);
    pRejilla->addWidget(new QLabel(tr("Contraseña")), 0, 1);
    pRejilla->addWidget(m_pPassword, 1, 1);
    pRejilla->addWidget(new QLabel(tr("Repetir contraseña")), 2, 1);
    pRejilla->addWidget(m_pConfirmacion, 3, 1);
    return pGrupo;
}
