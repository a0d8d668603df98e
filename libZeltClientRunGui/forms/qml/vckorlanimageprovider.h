#pragma once
#include <QQuickImageProvider>

// The application's pictures for QML pages, as image://korlan/…; a box by its alias or its identifier:
//   D/box/drawing      I/box/static table/item      C/box/table/content of the object field
// Null for what names none. Any thread.
class VCKorlanImageProvider : public QQuickImageProvider
{
public:
    VCKorlanImageProvider() : QQuickImageProvider(QQmlImageProviderBase::Image) {}

    QImage requestImage(QString const &szID, QSize *pSize, QSize const &pedido) override;       // always at its own size
};
