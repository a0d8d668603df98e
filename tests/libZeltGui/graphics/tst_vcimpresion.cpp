/*
 * Checks that printing reports failure when the print queue refuses the job. A small server
 * answers CUPS over HTTP on the local machine, with one fixed reply in which only the status
 * changes. The server must exist before the first QPrinter, because its constructor points
 * CUPS_SERVER to it.
 */
#include "graphics/vcimpresion.h"
#include <QPainter>
#include <QPrinter>
#include <QTcpServer>
#include <QTcpSocket>
#include <QtTest>
#include <atomic>

// A print server with one queue, which accepts or refuses jobs. It needs its own thread,
// because CUPS blocks until it replies.
class ServidorDeImpresion
{
public:
    ServidorDeImpresion()
    {
        m_puerta.listen(QHostAddress::LocalHost);
        // The system picks a free port, so the address is only known after listen.
        qputenv("CUPS_SERVER", "127.0.0.1:" + QByteArray::number(m_puerta.serverPort()));
        QObject::connect(&m_puerta, &QTcpServer::newConnection, &m_puerta, [this] {
            QTcpSocket *pCliente = m_puerta.nextPendingConnection();
            // Each connection has its own buffer, because a request can arrive in pieces. It is
            // cleared once answered, ready for the next request.
            QObject::connect(pCliente, &QTcpSocket::readyRead, pCliente, [this, pCliente, ba = QByteArray()]() mutable {
                ba += pCliente->readAll();
                if (Responde(*pCliente, ba))
                    ba.clear();
            });
        });
        m_puerta.moveToThread(&m_hilo);
        m_hilo.start();
    }
    // The thread has to end before the members are destroyed, as a QThread must not be destroyed
    // while running.
    ~ServidorDeImpresion()
    {
        m_hilo.quit();
        m_hilo.wait();
    }
    // Atomic because the test writes it while the server's thread reads it.
    std::atomic<bool> m_bRechaza {false};

private:
    // Returns false while the request is incomplete, so that the caller keeps collecting.
    bool Responde(QTcpSocket &cliente, QByteArray const &baPeticion) const
    {
        constexpr char cCrearTrabajo = 5;
        // If the text isn't found, indexOf gives -1 and the sums are 3 and 15, which the checks
        // for less than 4 and less than 16 detect.
        const int nCuerpo = baPeticion.indexOf("\r\n\r\n") + 4, nLargo = baPeticion.indexOf("Content-Length: ") + 16;
        if (nCuerpo < 4)
            return false;
        if (!baPeticion.startsWith("POST"))
            return cliente.write("HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n") > 0;
        // Only the headers have arrived: the client may be waiting for this before it sends the
        // body.
        if (baPeticion.size() == nCuerpo)
            cliente.write("HTTP/1.1 100 Continue\r\n\r\n");
        const bool bDocumento = nLargo < 16;              // true: the request contains the document, which is sent in chunks
        if (bDocumento ? !baPeticion.endsWith("\r\n0\r\n\r\n") : baPeticion.size() < nCuerpo + baPeticion.mid(nLargo).split('\r')[0].toInt())
            return false;
        // Encodes an IPP attribute: type, name length, name, value length, value. Lengths take two
        // bytes with the first fixed at 0, so names and values must stay short.
        const auto atributo = [](char cTipo, QByteArray const &baNombre, QByteArray const &baValor) {
            return cTipo + QByteArray(1, '\0') + char(baNombre.size()) + baNombre + '\0' + char(baValor.size()) + baValor;
        };
        // The fourth byte of an IPP request is the low byte of its operation, so other requests
        // are still accepted while jobs are refused.
        const bool bRechaza = m_bRechaza && baPeticion[nCuerpo + 3] == cCrearTrabajo;
        const QByteArray baRespuesta = QByteArray("\1\1", 2) + (bRechaza ? QByteArray("\5\6", 2) : QByteArray(2, '\0')) + QByteArray(4, '\1')
            + '\1' + atributo(0x47, "attributes-charset", "utf-8") + atributo(0x48, "attributes-natural-language", "en")
            + '\2' + atributo(0x21, "job-id", QByteArray("\0\0\0\7", 4)) + '\4' + atributo(0x42, "printer-name", "cola")
            + atributo(0x45, "printer-uri-supported", "ipp://localhost/printers/cola") + '\3';
        return cliente.write("HTTP/1.1 200 OK\r\nContent-Type: application/ipp\r\nContent-Length: "
                             + QByteArray::number(baRespuesta.size()) + "\r\n\r\n" + baRespuesta) > 0;
    }

    QTcpServer m_puerta;
    QThread m_hilo;
};

class tst_VCImpresion : public QObject
{
    Q_OBJECT
private slots:
    void trabajoRechazado()
    {
        ServidorDeImpresion servidor;
        const auto imprime = [](QString const &szFichero) {
            QPrinter impresora;
            impresora.setPrinterName("cola");
            impresora.setOutputFileName(szFichero);
            QPainter painter;
            return EmpiezaAImprimir(painter, &impresora) && AcabaDeImprimir(painter, &impresora);
        };
        QVERIFY(imprime({}));
        servidor.m_bRechaza = true;
        QVERIFY(!imprime({}));
        // The queue is still refusing jobs at this point.
        const QTemporaryDir carpeta;
        QVERIFY(imprime(carpeta.filePath("a.pdf")));          // printing to a file doesn't use the queue
    }
};

QTEST_MAIN(tst_VCImpresion)
#include "tst_vcimpresion.moc"
