/*
 * Shows a question in a strip laid over the top of its parent and passes the user's answer on by a
 * signal. requestPermission() must be called after construction to store the origin and the
 * feature, which the buttons later emit with their policy. The bar isn't in a layout, so an event
 * filter on the parent keeps its width right.
 */
#include "vcwebfeaturepermissionbar.h"
#include <QBoxLayout>
#include <QEvent>
#include <QLabel>
#include <QPropertyAnimation>
#include <QPushButton>

static constexpr int AltoBarraPermiso = 30;

VCWebFeaturePermissionBar::VCWebFeaturePermissionBar(QWidget *pParent) : QWidget(pParent), m_pMensaje(new QLabel)
{
    setAutoFillBackground(true);
    // The text contains the host name of the page, which must not be read as markup.
    m_pMensaje->setTextFormat(Qt::PlainText);
    auto *pLayout = new QHBoxLayout(this);
    pLayout->setContentsMargins(30, 0, 0, 0);
    pLayout->addWidget(m_pMensaje);
    pLayout->addStretch();
    AddBoton(tr("Cancelar"), QWebEnginePage::PermissionUnknown);
    AddBoton(tr("Denegar"), QWebEnginePage::PermissionDeniedByUser);
    AddBoton(tr("Permitir"), QWebEnginePage::PermissionGrantedByUser);
    setGeometry(0, 0, pParent->width(), AltoBarraPermiso);
    pParent->installEventFilter(this);
}

bool VCWebFeaturePermissionBar::eventFilter(QObject *, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::Resize)
        resize(parentWidget()->width(), height());
    // The parent still has to handle the event itself.
    return false;
}

void VCWebFeaturePermissionBar::AddBoton(QString const &szTexto, QWebEnginePage::PermissionPolicy ePolicy)
{
    auto *pBoton = new QPushButton(szTexto);
    pBoton->setAutoDefault(false);
    layout()->addWidget(pBoton);
    connect(pBoton, &QPushButton::clicked, this, [this, ePolicy] {
        emit featurePermissionProvided(m_origen, m_eFeature, ePolicy);
        // The button is a child of the bar and is still handling its click, so the bar can't be
        // deleted at once.
        deleteLater();
    });
}

QString VCWebFeaturePermissionBar::GetDescripcion() const
{
    switch (m_eFeature) {
    case QWebEnginePage::Geolocation: return tr("usar la posición");
    case QWebEnginePage::MediaAudioCapture: return tr("usar el micrófono");
    case QWebEnginePage::MediaVideoCapture: return tr("usar la camara");
    case QWebEnginePage::MediaAudioVideoCapture: return tr("usar la camara y el micrófono");
    case QWebEnginePage::MouseLock: return tr("bloquear el ratón");
    default: return tr("usar notificaciones de escritorio");         // the only one left: screen capture is disabled
    }
}

void VCWebFeaturePermissionBar::requestPermission(QUrl const &securityOrigin, QWebEnginePage::Feature eFeature)
{
    m_origen = securityOrigin;
    m_eFeature = eFeature;
    m_pMensaje->setText(tr("%1 quiere %2.").arg(securityOrigin.host(), GetDescripcion()));
    show();
    auto *pEntrada = new QPropertyAnimation(this, "pos", this);
    // The bar slides in from above: if its place is y = 0, it starts at -30 and arrives after 300
    // milliseconds.
    pEntrada->setStartValue(pos() - QPoint(0, AltoBarraPermiso));
    pEntrada->setEndValue(pos());
    pEntrada->setDuration(300);
    pEntrada->setEasingCurve(QEasingCurve::InOutQuad);
    pEntrada->start(QAbstractAnimation::DeleteWhenStopped);
}
