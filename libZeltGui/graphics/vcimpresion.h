#pragma once
#include <QIODevice>
#include <QTemporaryDir>
#include <functional>

class QPageLayout;
class QPagedPaintDevice;
class QPainter;
class QPrintDialog;
class QPrinter;

// Qt's printers and PDF writers keep quiet about what goes wrong. These find out.

// A printer refuses a sheet whole when it can't print up to its margins, and keeps its own. This gets it the paper all the same.
void PonHoja(QPagedPaintDevice *pPapel, QPageLayout const &hoja);
// Whether the user accepts. Qt's dialog would put the printer's usual paper in the place of the report's.
bool PideImpresora(QPrintDialog &dialogo);
// Begins the painter, unless the printer is no longer installed or does not start.
bool EmpiezaAImprimir(QPainter &painter, QPrinter *pPrinter);
// Ends the painter. False: the printer has failed, or its queue refuses the job.
bool AcabaDeImprimir(QPainter &painter, QPrinter *pPrinter);
// Lent to Qt's preview, which keeps its pages.
bool EsDeVistaPrevia(QPrinter const *pPrinter);
// Ends the painter, and nothing of what it has drawn comes out of the printer.
void AbandonaImpresion(QPainter &painter, QPrinter *pPrinter);
// For a printer that writes a file: that is whole afterwards, or as it was.
bool ImprimeEnFichero(QPrinter *pPrinter, std::function<bool(QPainter &)> const &pinta, QString &szError);

// For a QPdfWriter, which is made before its file is opened and looks at no error: passes on what it writes.
class VCPasoDeEscritura : public QIODevice
{
public:
    VCPasoDeEscritura();
    bool isSequential() const override { return true; }
    void Empieza(QIODevice *pDestino);
    bool Termina();                                       // whether every byte has arrived
    bool VaBien() const { return m_bBien; }

protected:
    qint64 readData(char *, qint64) override { return -1; }
    qint64 writeData(char const *pDatos, qint64 nBytes) override;

private:
    QIODevice *m_pDestino = nullptr;
    bool m_bBien = true;
};

// While it lives, a printer that writes a file writes a temporary one in its place.
class VCCopiaImpresa
{
public:
    explicit VCCopiaImpresa(QPrinter *pPrinter);
    ~VCCopiaImpresa();
    Q_DISABLE_COPY(VCCopiaImpresa)

    QString GetFichero() const { return m_szFichero; }    // the one that was meant
    bool Entrega(QIODevice &destino) const;               // once the painter has ended; false unless the copy is whole

private:
    QPrinter *m_pPrinter;
    QString m_szFichero;
    QTemporaryDir m_carpeta;
};

// From where origen stands to its end.
bool CopiaContenido(QIODevice &origen, QIODevice &destino);
