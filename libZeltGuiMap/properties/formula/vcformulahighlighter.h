#pragma once
#include <QSyntaxHighlighter>

class VCMapObjeto;

// Colours the names and texts of a formula. Blanks don't end a name, so neither does the end of a line.
class VCFormulaHighlighter : public QSyntaxHighlighter
{
    Q_OBJECT
public:
    explicit VCFormulaHighlighter(QTextDocument *pDocument);

    VCMapObjeto const *m_pMOOrigen = nullptr;                // whose local variables are known; rehighlight() after setting it

protected:
    void highlightBlock(QString const &szText) override;

private:
    // Also the state of a block whose last token runs on.
    enum ETipo {
        ePalabra = -2, eNinguno, eCampo, eVariable, eVariableLocal, eVariableSistema, eLiteral, eFuncion, eFuncionCampo,
        eFuncionDll, eFuncionProceso, eConstante, eFuncionRemota
    };

    // These give the token's last character; -1 for an unknown word and for a token that runs on.
    int FormateaTexto(int nTipo, QString const &szText, int nDesde);
    int FormateaPalabra(QString const &szText, int nDesde);
    int FormateaFuncion(ETipo eTipo, QString const &szText, int nDesde);
    int FormateaHasta(int nTipo, QString const &szText, int nDesde, int nFin);       // nFin is outside; -1: the line's end

    static ETipo GetTipoEn(QString const &szText, int nPosicion);
    static bool EsVacio(QChar c);
    static int BuscaDelimitador(QString const &szText, int nDesde);
    static QString Trim(QString const &szText, int nDesde, int nFin);                // without any of its blanks

    QList<QTextCharFormat> m_aFormatos;
};
