<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCEsquemaRunDlg</name>
    <message>
        <source>Seleccione un camino</source>
        <translation>Choose a path</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Seleccione uno de los caminos de %1 a %2</source>
        <translation>Choose one of the paths from %1 to %2</translation>
    </message>
    <message>
        <source> de los </source>
        <translation> of the </translation>
    </message>
    <message>
        <source> del </source>
        <translation> of the </translation>
    </message>
</context>
</TS>
