<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>Pellow</name>
    <message>
        <source>El usuario %1 no tiene ninguna aplicación en %2</source>
        <translation>The user %1 has no application on %2</translation>
    </message>
    <message>
        <source>Aplicación:</source>
        <translation>Application:</translation>
    </message>
    <message>
        <source>Abriendo %1</source>
        <translation>Opening %1</translation>
    </message>
    <message>
        <source>No se ha podido abrir %1</source>
        <translation>%1 could not be opened</translation>
    </message>
</context>
<context>
    <name>VCVentanaCliente</name>
    <message>
        <source>&amp;Herramientas</source>
        <translation>&amp;Tools</translation>
    </message>
    <message>
        <source>&amp;Impresoras lógicas...</source>
        <translation>&amp;Logical printers...</translation>
    </message>
    <message>
        <source>Cambiar la c&amp;ontraseña...</source>
        <translation>Change &amp;password...</translation>
    </message>
    <message>
        <source>Este programa no ofrece &quot;%1&quot;</source>
        <translation>This program does not offer &quot;%1&quot;</translation>
    </message>
    <message>
        <source>No se han podido guardar los cambios: la transacción ha sido deshecha.</source>
        <translation>The changes could not be saved: the transaction has been undone.</translation>
    </message>
</context>
</TS>
