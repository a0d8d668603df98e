/*
 * Tests XMLHttpRequest against small HTTP servers that run in the same process and the same event
 * loop. A row holds a script and the text expected; peticiones() puts in front of it a request x,
 * a helper that sends it and a log of its ready states. The server picks its reply by the path and
 * can also redirect, stall or cut the connection. The last test does without the table and checks
 * that an exception thrown by the program ends a request that is still waiting.
 */
#include "processes/vclatido.h"
#include "script/evaluacionscript.h"
#include "script/io/xmlhttprequestclass.h"
#include "scriptsprueba.h"
#include <QTcpServer>
#include <QTcpSocket>

// An HTTP server whose reply depends on the path. /eco returns the request, /a?URL redirects.
class ServidorHttpPrueba : public QTcpServer
{
public:
    ServidorHttpPrueba()
    {
        listen(QHostAddress::LocalHost);
        connect(this, &QTcpServer::newConnection, this, [this] {
            QTcpSocket *pSocket = nextPendingConnection();
            connect(pSocket, &QTcpSocket::readyRead, pSocket, [pSocket] { Atiende(*pSocket); });
        });
    }
    QByteArray Url() const { return "http://127.0.0.1:" + QByteArray::number(serverPort()); }

private:
    static void Atiende(QTcpSocket &socket)
    {
        const QByteArray baPeticion = socket.peek(1 << 20);
        // Without the blank line that ends the headers, indexOf gives -1 and nCuerpo is 3, so the
        // test for less than 4 means "headers not complete". The request was just peeked at and
        // stays in the socket until the next readyRead. With no Content-Length the captured text
        // is empty and counts as 0.
        const int nCuerpo = baPeticion.indexOf("\r\n\r\n") + 4;
        if (nCuerpo < 4 || baPeticion.size() - nCuerpo < QRegularExpression("Content-Length: (\\d+)").match(baPeticion).captured(1).toInt())
            return;
        socket.readAll();
        const QByteArray baSenda = baPeticion.split(' ').at(1);
        // nAnunciados lets the header promise more bytes than are sent; -1 announces the real
        // size.
        const auto responde = [&](QByteArray const &baEstado, QByteArray const &baCuerpo, qint64 nAnunciados = -1) {
            socket.write("HTTP/1.1 " + baEstado + "\r\nConnection: close\r\nX-Prueba: ñ\r\nContent-Length: "
                         + QByteArray::number(nAnunciados < 0 ? baCuerpo.size() : nAnunciados) + "\r\n\r\n" + baCuerpo);
        };
        // Promises two bytes, sends one and returns before the disconnection below, so the client
        // is left waiting.
        if (baSenda == "/lenta")
            return responde("200 OK", "a", 2);
        if (baSenda.contains("/a?"))
            responde("302 Found\r\nLocation: " + baSenda.mid(baSenda.indexOf('?') + 1), "");
        else if (baSenda == "/siempre")
            responde("307 Again\r\nLocation: /siempre", "");
        else if (baSenda == "/cortada")
            responde("200 OK", "abc", 9LL << 30);
        else if (baSenda == "/json")
            responde("200 OK", "{\"n\": [7]}");
        else if (baSenda == "/cero")
            responde("200 OK", QByteArray("a\0b", 3));
        else if (baSenda.endsWith("/eco"))
            responde("200 OK", baPeticion);
        else
            responde("404 Not Found", "");
        socket.disconnectFromHost();
    }
};

class tst_XMLHttpRequest : public ScriptsPrueba
{
    Q_OBJECT
private slots:
    void init() { Prepara(); }
    void cleanup() { Recoge(); }
    void peticiones_data();
    void peticiones();
    void quienParaElProcesoNoEspera();
};

void tst_XMLHttpRequest::peticiones_data()
{
    Columnas();
    Fila("text", "pide('/json'); [x.status, x.statusText, x.errorCode, x.response, estados, x.getResponseHeader('x-prueba'), x.getResponseHeader('y') === null].join()",
         "200,OK,0,{\"n\": [7]},1234,ñ,true");
    Fila("JSON", "x.responseType = 'json'; pide('/json'); x.response.n[0]", "7");
    Fila("no JSON", "x.responseType = 'json'; pide('/cero'); '' + x.response + x.DONE", "null4");
    // The reply is a, a zero byte and b. The array keeps its 3 bytes, while the text ends at the
    // zero: "3" and "a".
    Fila("bytes", "x.responseType = 'arraybuffer'; pide('/cero'); x.response.length + x.responseText", "3a");
    Fila("empty", "pide('/nada'); [x.status, x.errorCode, estados].join()", "404,203,14");
    // The second open and the second send change nothing: the state is still 1, and the echo shows
    // the PUT with its body of one byte.
    Fila("one request", "x.open('PUT', url + '/eco'); x.open('GET', url); x.send(bytes('ñ')); x.send(); var e = x.readyState; x.waitForRequestComplete();"
                        "[e, /^PUT .*Content-Length: 1 /.test(eco())].join()", "1,true");
    // After the function returns, no variable holds y, yet gc() must not collect it while its
    // request is running. estados starts as '' and counts as 0, so fin becomes true at the fourth
    // change of state.
    Fila("nobody holds it", "var fin = false; (function () { var y = new XMLHttpRequest; y.onreadystatechange = function () { fin = fin || estados++ > 2; };"
                            "y.open('GET', url + '/json'); y.send(); })(); while (!fin) { gc(); x.processEvents(); } 1", "1");
    // Two steps: /a?/uno/a?eco leads to /uno/a?eco, and that one to eco, which is relative to
    // /uno/ and becomes /uno/eco. Method, header and body must survive both.
    Fila("redirected from where it is", "x.setRequestHeader('Authorization', 's'); pide('/a?/uno/a?eco', 'cuerpo'); /^POST .uno.eco .*Authorization: s.* cuerpo$/.test(eco())", "1");
    // The other server differs just in its port, which is enough to drop Authorization; the header
    // X-A still goes along.
    Fila("redirected elsewhere", "x.setRequestHeader('Authorization', 's'); x.setRequestHeader('X-A', 'b'); pide('/a?' + otro + '/eco');"
                                 "[/Authorization/.test(eco()), /X-A/.test(eco())].join()", "false,true");
    Fila("redirected to a file", "pide('/a?file:///etc/passwd'); x.status + x.responseText", "302");
    Fila("redirected for ever", "pide('/siempre'); x.status", "307");
    // The t in the states shows that ontimeout is called before the change to state 4.
    Fila("slow", "x.timeout = 200; x.ontimeout = function () { estados += 't'; }; pide('/lenta'); [x.status, x.errorCode, estados, x.getAllResponseHeaders()].join()", "0,4,123t4,");
    Fila("aborted while it waits", "x.onreadystatechange = function () { if (x.readyState == 2) x.abort(); }; pide('/lenta'); x.waitForRequestComplete(); x.readyState", "2");
    Fila("gigabytes announced, then cut", "pide('/cortada'); x.errorCode + x.responseText", "2abc");
    Fila("line breaks", "fallo(function () { x.setRequestHeader('A', 'b\\r\\nC: d'); }) + fallo(function () { x.open('GET /\\n', url); }) + x.setClientCertificate('a', 'b')",
         "SyntaxErrorSyntaxErrorfalse");
}

void tst_XMLHttpRequest::peticiones()
{
    const ServidorHttpPrueba servidor, otro;
    // pide() sends synchronously, so the reply is there when it returns. eco() turns line breaks
    // into spaces, because a dot in a regular expression does not match them.
    CorreFila("importClass('XMLHttpRequest'); var url = '" + servidor.Url() + "', otro = '" + otro.Url() + "', x = new XMLHttpRequest, estados = '';"
              "x.onreadystatechange = function () { estados += x.readyState; };"
              "function pide(senda, cuerpo) { x.open(cuerpo ? 'POST' : 'GET', url + senda, false); x.send(cuerpo || null); }"
              "function eco() { return x.responseText.replace(/\\s+/g, ' '); }");
}

void tst_XMLHttpRequest::quienParaElProcesoNoEspera()
{
    const ServidorHttpPrueba servidor;
    // An accepted connection is a child of the server, so the exception is thrown once the request
    // has arrived and the script is waiting for /lenta, which does not finish by itself.
    const VCLatido latido([&] {
        if (servidor.findChild<QTcpSocket *>())
            throw std::runtime_error("stop");
    });
    QScriptEngine motor;
    registerXMLHttpRequestClass(&motor);
    const VCEvaluacionScript evaluacion(motor);
    motor.evaluate("var x = new XMLHttpRequest; x.open('GET', '" + servidor.Url() + "/lenta', false); x.send();");
    // The exception cannot travel through the script engine as it is; it is kept during evaluate()
    // and thrown again here.
    QVERIFY_EXCEPTION_THROWN(evaluacion.Relanza(), std::runtime_error);
}

QTEST_MAIN(tst_XMLHttpRequest)
#include "tst_xmlhttprequest.moc"
