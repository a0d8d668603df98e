#include "cajastaller.h"
#include <QGuiApplication>
#include <QTextStream>

static const char aUso[] =
    "taller boxes FOLDER      write the application's boxes, for 'haldur deploy'\n";

static int Rechaza(QString const &szTexto)
{
    QTextStream(stderr) << szTexto << '\n';
    return 1;
}

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");                         // draws pictures, shows nothing
    QGuiApplication aplicacion(argc, argv);
    const QStringList argumentos = aplicacion.arguments().mid(1);
    if (argumentos.size() == 2 && argumentos.first() == QLatin1String("boxes")) {
        QString szError;
        return GuardaCajasTaller(CreaCajasTaller(), argumentos.last(), szError) ? 0 : Rechaza(szError);
    }
    QTextStream(stderr) << aUso;
    return 2;
}
