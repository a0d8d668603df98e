/*
 * A base for dialogs that stack a header, contents and buttons in one column and remember their
 * size. The column is created by the first method that needs it, and the buttons go to its end at
 * the time of the call. The destructor saves the size under the settings name, but the constructor
 * doesn't restore it: LoadSettings() has to be called for that.
 */
#include "vcdialog.h"
#include "vcheaderbox.h"
#include "shell/vcsettings.h"
#include <QGuiApplication>
#include <QPushButton>
#include <QScreen>
#include <QShowEvent>
#include <QStyle>
#include <QVBoxLayout>

VCDialog::VCDialog(QString const &szTitulo, QWidget *pParent, QString const &szSettings, Qt::WindowFlags flags)
    : QDialog(pParent, flags), m_szSettings(szSettings)
{
    if (!szTitulo.isEmpty())
        setWindowTitle(szTitulo);
    if (!flags)
        setWindowFlags(windowFlags() & ~Qt::WindowContextHelpButtonHint);
}

VCDialog::~VCDialog()
{
    // A null name turns saving off. Otherwise the size is saved however the dialog was closed,
    // also after Cancel.
    if (!m_szSettings.isNull())
        SaveSettings();
}

void VCDialog::SaveSettings()
{
    VCSettings(m_szSettings).setValue(QStringLiteral("Size"), size());
}

void VCDialog::LoadSettings()
{
    const QSize size = VCSettings(m_szSettings).value(QStringLiteral("Size")).toSize();
    // If nothing is stored yet, the value is an invalid QSize, which counts as empty, and the
    // dialog keeps its own size.
    if (!size.isEmpty())
        resize(size);
}

void VCDialog::showEvent(QShowEvent *pEvento)
{
    QScreen const *pPantalla = parentWidget() ? parentWidget()->screen() : QGuiApplication::primaryScreen();
    const int nMarco = style()->pixelMetric(QStyle::PM_TitleBarHeight);
    // With 1920 x 1040 available and a title bar of 30, the dialog gets at most 1890 x 980.
    const QSize cabe = size().boundedTo(pPantalla->availableSize() - QSize(nMarco, 2 * nMarco));
    // Spontaneous events come from the window system, as when a minimised window is restored, and
    // must not change the size. The resize has to come before QDialog::showEvent(), which places
    // the dialog according to its size.
    if (!pEvento->spontaneous() && !isMaximized() && cabe != size())
        resize(cabe);
    QDialog::showEvent(pEvento);                 // sets the dialog's position
}

void VCDialog::AseguraMainLayout()
{
    if (m_pMainLayout)
        return;
    m_pMainLayout = new QVBoxLayout;
    m_pMainLayout->setSpacing(0);
    m_pMainLayout->setContentsMargins(0, 0, 0, 0);
    // Qt refuses this layout if the dialog already has another, so a derived dialog must add its
    // contents to m_pMainLayout.
    setLayout(m_pMainLayout);
}

void VCDialog::SetHeaderBox(VCHeaderBox *pHeaderBox)
{
    AseguraMainLayout();
    // Index 0 puts the header on top even if contents or buttons were added before it.
    m_pMainLayout->insertWidget(0, pHeaderBox);
}

// Returns a row for buttons, with the style's margins and spacing. Without these values it would
// inherit those of the main layout, which has none.
QHBoxLayout *VCDialog::CreaLayoutBotones() const
{
    auto *pLayout = new QHBoxLayout;
    const int nEspacio = style()->pixelMetric(QStyle::PM_LayoutHorizontalSpacing);
    // The metric is negative in styles that have no single spacing for all controls; the gap
    // between two push buttons is used then.
    pLayout->setSpacing(nEspacio >= 0 ? nEspacio : style()->layoutSpacing(QSizePolicy::PushButton, QSizePolicy::PushButton, Qt::Horizontal));
    pLayout->setContentsMargins(style()->pixelMetric(QStyle::PM_LayoutLeftMargin), style()->pixelMetric(QStyle::PM_LayoutTopMargin),
                                style()->pixelMetric(QStyle::PM_LayoutRightMargin), style()->pixelMetric(QStyle::PM_LayoutBottomMargin));
    return pLayout;
}

// The row is appended to the column, so contents added to it later would appear below the buttons.
void VCDialog::AddBotonesAceptarCancelar()
{
    AseguraMainLayout();
    m_pBotonAceptar = new QPushButton(tr("Aceptar"));
    m_pBotonCancelar = new QPushButton(tr("Cancelar"));
    m_pBotonAceptar->setDefault(true);
    connect(m_pBotonAceptar, &QPushButton::clicked, this, &QDialog::accept);
    connect(m_pBotonCancelar, &QPushButton::clicked, this, &QDialog::reject);
    m_pLayoutBotones = CreaLayoutBotones();
    m_pLayoutBotones->addStretch(1);
    m_pLayoutBotones->addWidget(m_pBotonAceptar);
    m_pLayoutBotones->addWidget(m_pBotonCancelar);
    m_pMainLayout->addLayout(m_pLayoutBotones);
}

// Before AddBotonesAceptarCancelar() there is no button, so the call does nothing and is not
// remembered.
void VCDialog::setEnabledBotonOK(bool bEnabled)
{
    if (m_pBotonAceptar)
        m_pBotonAceptar->setEnabled(bEnabled);
}

void VCDialog::setEnabledBotonCancel(bool bEnabled)
{
    if (m_pBotonCancelar)
        m_pBotonCancelar->setEnabled(bEnabled);
}

// Undoes the zero margins and spacing of AseguraMainLayout(). They apply to the whole column, so a
// header box no longer reaches the edges of the dialog either.
void VCDialog::resetSpacingMargins()
{
    AseguraMainLayout();
    m_pMainLayout->setContentsMargins(-1, -1, -1, -1);       // -1: what the style says
    m_pMainLayout->setSpacing(-1);
}
