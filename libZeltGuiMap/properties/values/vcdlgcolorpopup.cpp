#include "vcdlgcolorpopup.h"
#include "shell/widgets/vcpaletawidget.h"
#include "vcdlgcolor.h"
#include <QGroupBox>
#include <QGuiApplication>
#include <QLabel>
#include <QPushButton>
#include <QScreen>
#include <QVBoxLayout>

void VCDlgPopup::AdjustAtMousePosition()
{
    adjustSize();
    QPoint punto = QCursor::pos();
    QScreen const *pPantalla = QGuiApplication::screenAt(punto);
    const QRect zona = (pPantalla ? pPantalla : screen())->availableGeometry();
    if (punto.y() + height() > zona.top() + zona.height())
        punto.ry() -= height();
    if (punto.x() + width() > zona.left() + zona.width())
        punto.rx() -= width();
    move(punto);
}

QList<QColor> VCDlgColorPopup::m_aColoresTipicos;

VCDlgColorPopup::VCDlgColorPopup(QWidget *pParent, VCColor const &color)
    : VCDlgPopup(pParent), m_aColoresPersonalizados(VCDlgColor::getCustomColorList()), m_color(color)
{
    InitControl();
    AdjustAtMousePosition();
}

void VCDlgColorPopup::FillTypicalColorList()
{
    m_aColoresTipicos = {{0, 0, 0}, {128, 128, 128}, {192, 192, 192}, {255, 255, 255}};
    for (const QColor tono : {Qt::red, Qt::yellow, Qt::green, Qt::cyan, Qt::blue, Qt::magenta}) {
        for (const int nNivel : {255, 192, 128, 64})
            m_aColoresTipicos.append(QColor(tono.red() & nNivel, tono.green() & nNivel, tono.blue() & nNivel));
    }
}

VCPaletaWidget *VCDlgColorPopup::CreaRejilla(QList<QColor> *pColores)
{
    auto *pRejilla = new VCPaletaWidget(pColores, nullptr, false, true);
    connect(pRejilla, &VCPaletaWidget::colorSelected, this, &VCDlgColorPopup::OnCambiaColor);
    connect(pRejilla, &VCPaletaWidget::colorFoco, this, &VCDlgColorPopup::OnCambiaColor);
    return pRejilla;
}

void VCDlgColorPopup::InitControl()
{
    if (m_aColoresTipicos.isEmpty())
        FillTypicalColorList();
    auto *pMarco = new QGroupBox;
    auto *pFilas = new QVBoxLayout(pMarco);
    pFilas->setContentsMargins(2, 2, 2, 2);
    if (!m_aColoresPersonalizados.isEmpty()) {
        pFilas->addWidget(new QLabel(tr("Personalizados:")));
        pFilas->addWidget(CreaRejilla(&m_aColoresPersonalizados), 0, Qt::AlignHCenter);
        pFilas->addWidget(new QLabel(tr("Típicos:")));
    }
    pFilas->addWidget(CreaRejilla(&m_aColoresTipicos), 0, Qt::AlignHCenter);
    auto *pOtros = new QPushButton(tr("Otros"));
    pFilas->addWidget(pOtros);
    connect(pOtros, &QPushButton::clicked, this, &VCDlgColorPopup::OnOtrosColores);

    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSizeConstraint(QLayout::SetFixedSize);
    pLayout->addWidget(pMarco);
}

void VCDlgColorPopup::OnCambiaColor(QColor const &color)
{
    m_color = color;
    emit colorSelected(m_color);
    accept();
}

void VCDlgColorPopup::OnOtrosColores()
{
    const int nResultado = VCDlgColor::getColor(m_color, this);
    if (nResultado == Accepted)
        emit colorSelected(m_color);
    done(nResultado);
}
