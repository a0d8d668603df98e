/*
 * Checks how the address of an HTTP request finds the process or picture that answers it, and that
 * a request can be saved as binary data and read back. initTestCase() builds an application box
 * that inherits from a data box, with a few processes and a picture, once for all tests. uris()
 * then sends one address per row through a request and compares the start of the reply, while
 * imagen() needs no box.
 */
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/graphics/dibujo.h"
#include "flujo.h"
#include "libZeltBasica/processes/procesadorprueba.h"
#include "model/values/vcimagen.h"
#include "services/http/vchttprequestkorlan.h"
#include "services/http/vchttpresponse.h"
#include "services/http/vchttpserverkorlan.h"
#include <QtTest>

// HTTP requests that processes of a box answer.
class tst_VCHttpRequest : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void imagen();
    void uris_data();
    void uris();

private:
    VCMapCajaDatos *m_pHeredada = nullptr;
    VCMapCajaAplicacion *m_pCaja = nullptr;
};

// Creates a process that returns the value of szFormula. It also gets a variable NOMBRE, which a
// request can fill from its parameters; with bWeb false it is not marked as accessible from the
// web.
static VCMapObjeto *Proceso(VCMapCaja *pCaja, char const *szID, char const *szFormula, bool bWeb = true)
{
    VCMapObjeto *pProceso = pCaja->NewObjeto(EMITipoMapObjeto::Proceso);
    pProceso->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    pProceso->SetEstilos(bWeb ? int(VCMapObjeto::AccesibleWeb) : 0);
    CreaVariable(pProceso, "NOMBRE", EMITipoVariable::Alfabetico);
    EscribeProceso(pProceso, QByteArray("SetDatoRetornoProceso | ") + szFormula);
    return pProceso;
}

void tst_VCHttpRequest::initTestCase()
{
    m_pHeredada = GetEstibador()->NewCajaDatos();
    m_pHeredada->m_szNombre = "ventas";
    m_pCaja = GetEstibador()->NewCajaAplicacion();
    m_pCaja->m_aCajasHeredadas.append(m_pHeredada);
    Proceso(m_pCaja, "INDEX", "\"inicio\"");
    Proceso(m_pCaja, "PRIVADO", "\"secreto\"", false);
    Proceso(m_pHeredada, "HOLA", "\"Hola \" + NOMBRE");
    VCMapObjeto *pDibujo = m_pCaja->NewObjeto(EMITipoMapObjeto::Dibujo);
    pDibujo->SetIdentificadorOnly(VCIdentificadorPrimario("LOGO"), false);
    QImage imagen(3, 2, QImage::Format_RGB32);
    imagen.fill(Qt::red);
    QVERIFY(pDibujo->SetDataPropiedad(FilaDibujo::Imagen, VCImagen(imagen)));
}

void tst_VCHttpRequest::imagen()
{
    VCHttpRequest request(nullptr);
    // The double slash must survive as an empty part: the address splits into "", a, "" and b.
    request.SetUri("/a//b");
    request.m_GET.insert("x", "1");
    request.m_GET.insert("x", "2");
    request.m_baBody = QByteArray("a\0b", 3);
    QByteArray datos;
    {
        VCFlujo flujo(&datos, QIODevice::WriteOnly);
        request.SaveBinary(flujo);
    }
    VCHttpRequest leida(nullptr);
    VCFlujo flujo(datos);
    // atEnd() makes sure that LoadBinary reads exactly what SaveBinary wrote, with nothing left
    // over.
    QVERIFY(leida.LoadBinary(flujo) && flujo.atEnd());
    QCOMPARE(leida.m_aszUri, QStringList({"", "a", "", "b"}));
    QCOMPARE(leida.m_GET.values("x"), request.m_GET.values("x"));
    QCOMPARE(leida.rawBody().size(), 3);
    // The raw body keeps its three bytes, but as text it ends at the zero byte.
    QCOMPARE(leida.body(), QString("a"));
}

void tst_VCHttpRequest::uris_data()
{
    QTest::addColumn<QString>("uri");
    QTest::addColumn<QByteArray>("cuerpo");
    QTest::newRow("slash at the end") << "/" << QByteArray("inicio");
    QTest::newRow("process") << "/index.pro" << QByteArray("inicio");
    QTest::newRow("not for the web") << "/privado" << QByteArray();
    // The first part of the address is the name of the inherited box plus its kind. With _app, in
    // the next row, no box matches and the reply is empty, although the name is right.
    QTest::newRow("inherited box") << "/ventas_dat/hola" << QByteArray("Hola Ana");
    QTest::newRow("box of another kind") << "/ventas_app/hola" << QByteArray();
    // The picture was stored as a plain image, so it is converted to the format that the extension
    // asks for. These are the first four bytes of a PNG file.
    QTest::newRow("picture") << "/logo.png" << QByteArray("\x89PNG");
    QTest::newRow("unknown format") << "/logo.gif" << QByteArray();
    QTest::newRow("object field") << "/obj/a/b/index" << QByteArray();
}

void tst_VCHttpRequest::uris()
{
    QFETCH(QString, uri);
    QFETCH(QByteArray, cuerpo);
    VCHttpServerKorlan server(nullptr);
    auto *pRequest = qobject_cast<VCHttpRequestKorlan *>(server.NewHttpRequest());
    SinOrigenPrueba procesador(m_pCaja->GetObjeto(EMITipoMapObjeto::Proceso, VCIdentificadorPrimario("INDEX")));
    pRequest->m_pCaja = m_pCaja;
    pRequest->m_pProcesador = &procesador;
    pRequest->m_GET.insert("NOMBRE", "Luis");
    // NOMBRE comes in both ways with different values. The row "inherited box" expects Ana, so
    // POST wins over GET.
    pRequest->m_POST.insert("NOMBRE", "Ana");
    pRequest->SetUri(uri);
    VCHttpResponse *pResponse = server.NewHttpResponse();
    pRequest->Procesar(pResponse, QString());
    // Compares as many bytes as the row gives. For an empty one it takes 1, since left(0) would
    // match whatever the reply was.
    QCOMPARE(pResponse->rawBody().left(cuerpo.isEmpty() ? 1 : cuerpo.size()), cuerpo);
}

QTEST_MAIN(tst_VCHttpRequest)
#include "tst_vchttprequest.moc"
