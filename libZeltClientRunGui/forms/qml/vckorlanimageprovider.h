#pragma once
#include <QQuickImageProvider>

// Provides the application's pictures to QML pages, as image://korlan/…. The box is given by its alias or identifier:
//   D/box/drawing      I/box/static table/item      C/box/table/value of the object field
// Returns a null image if there is no such picture. Can be called on any thread.
class VCKorlanImageProvider : public QQuickImageProvider
{
public:
    VCKorlanImageProvider() : QQuickImageProvider(QQmlImageProviderBase::Image) {}

    QImage requestImage(QString const &szID, QSize *pSize, QSize const &pedido) override;       // ignores the requested size
};
