<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<!-- Corrects source texts that are in English or misspelt. The source texts stay unchanged, because customers' own translations refer to them. Edited by hand. -->
<TS version="2.1" language="es" sourcelanguage="es">
<context>
    <name>VCRegistro</name>
    <message>
        <source>Si</source>
        <translation>Sí</translation>
    </message>
</context>
<context>
    <name>EsNombrePathValido</name>
    <message>
        <source>El nombre esta reservado(CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9]))</source>
        <translation>El nombre está reservado (CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9])</translation>
    </message>
</context>
<context>
    <name>VCMapCaja</name>
    <message>
        <source>Database</source>
        <translation>Base de datos</translation>
    </message>
    <message>
        <source>Databases</source>
        <translation>Bases de datos</translation>
    </message>
    <message>
        <source>Aplicacion</source>
        <translation>Aplicación</translation>
    </message>
</context>
<context>
    <name>MapCampoModosBuscar</name>
    <message>
        <source>Ultimo</source>
        <translation>Último</translation>
    </message>
</context>
<context>
    <name>MapChartTemas</name>
    <message>
        <source>Azul celúreo</source>
        <translation>Azul cerúleo</translation>
    </message>
</context>
<context>
    <name>MapControlTipos</name>
    <message>
        <source>Pelicula</source>
        <translation>Película</translation>
    </message>
</context>
<context>
    <name>MapEventoConnectSignals</name>
    <message>
        <source>Value changed</source>
        <translation>Valor cambiado</translation>
    </message>
    <message>
        <source>Link clicked</source>
        <translation>Enlace pulsado</translation>
    </message>
    <message>
        <source>Load started</source>
        <translation>Carga iniciada</translation>
    </message>
    <message>
        <source>Load progress</source>
        <translation>Progreso de la carga</translation>
    </message>
    <message>
        <source>Load finished</source>
        <translation>Carga terminada</translation>
    </message>
    <message>
        <source>Url changed</source>
        <translation>URL cambiada</translation>
    </message>
    <message>
        <source>On close</source>
        <translation>Al cerrar</translation>
    </message>
    <message>
        <source>On show</source>
        <translation>Al mostrar</translation>
    </message>
    <message>
        <source>On hide</source>
        <translation>Al ocultar</translation>
    </message>
</context>
<context>
    <name>MapInstruccionParametros</name>
    <message>
        <source>Manejador de interprete</source>
        <translation>Manejador de intérprete</translation>
    </message>
    <message>
        <source>Path scrip file</source>
        <translation>Senda del fichero de script</translation>
    </message>
</context>
<context>
    <name>MapInstrucciones</name>
    <message>
        <source>Regenerar area de datos de la tabla</source>
        <translation>Regenerar área de datos de la tabla</translation>
    </message>
    <message>
        <source>Protocolo TCP: Ejecutar funcion cliente</source>
        <translation>Protocolo TCP: Ejecutar función cliente</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir hasta caracter marca</source>
        <translation>Protocolo TCP: Recibir hasta carácter marca</translation>
    </message>
    <message>
        <source>Protocolo TCP: ¿Esta iniciado el servicio?</source>
        <translation>Protocolo TCP: ¿Está iniciado el servicio?</translation>
    </message>
    <message>
        <source>Script: Crear interprete (Obsoleto)</source>
        <translation>Script: Crear intérprete (Obsoleto)</translation>
    </message>
    <message>
        <source>Script: Evaluar interprete (Obsoleto)</source>
        <translation>Script: Evaluar intérprete (Obsoleto)</translation>
    </message>
    <message>
        <source>Script: Evaluar interprete (filescript) (Obsoleto)</source>
        <translation>Script: Evaluar intérprete (filescript) (Obsoleto)</translation>
    </message>
</context>
<context>
    <name>MapMultiVistaModos</name>
    <message>
        <source>Arbol</source>
        <translation>Árbol</translation>
    </message>
</context>
<context>
    <name>MapTitanGridGroupRowStyle</name>
    <message>
        <source>Estandar</source>
        <translation>Estándar</translation>
    </message>
</context>
<context>
    <name>VCMapObjeto</name>
    <message>
        <source>Busquedas</source>
        <translation>Búsquedas</translation>
    </message>
    <message>
        <source>Componente busqueda</source>
        <translation>Componente búsqueda</translation>
    </message>
    <message>
        <source>Componentes busqueda</source>
        <translation>Componentes búsqueda</translation>
    </message>
    <message>
        <source>Formula</source>
        <translation>Fórmula</translation>
    </message>
    <message>
        <source>Multilineas cuerpo</source>
        <translation>Multilíneas cuerpo</translation>
    </message>
    <message>
        <source>Ficha extension</source>
        <translation>Ficha extensión</translation>
    </message>
    <message>
        <source>Multilineas</source>
        <translation>Multilíneas</translation>
    </message>
    <message>
        <source>Tipo categoria</source>
        <translation>Tipo categoría</translation>
    </message>
    <message>
        <source>Color linea</source>
        <translation>Color línea</translation>
    </message>
    <message>
        <source>Tipo de indice</source>
        <translation>Tipo de índice</translation>
    </message>
    <message>
        <source>Tabla para busquedas</source>
        <translation>Tabla para búsquedas</translation>
    </message>
    <message>
        <source>Resolucion PDF/PS</source>
        <translation>Resolución PDF/PS</translation>
    </message>
    <message>
        <source>Wrapping</source>
        <translation>Ajuste de línea</translation>
    </message>
    <message>
        <source>Mostrar lineas de rejilla</source>
        <translation>Mostrar líneas de rejilla</translation>
    </message>
    <message>
        <source>Color de lineas de rejilla</source>
        <translation>Color de líneas de rejilla</translation>
    </message>
    <message>
        <source>Angulo inicio</source>
        <translation>Ángulo inicio</translation>
    </message>
    <message>
        <source>Angulo final</source>
        <translation>Ángulo final</translation>
    </message>
    <message>
        <source>Número de indices</source>
        <translation>Número de índices</translation>
    </message>
    <message>
        <source>Editor: auto seleccion</source>
        <translation>Editor: auto selección</translation>
    </message>
    <message>
        <source>Row index</source>
        <translation>Número de fila</translation>
    </message>
    <message>
        <source>Row span</source>
        <translation>Filas que ocupa</translation>
    </message>
    <message>
        <source>Fast scroll</source>
        <translation>Desplazamiento rápido</translation>
    </message>
    <message>
        <source>Estilo lineas de rejilla</source>
        <translation>Estilo líneas de rejilla</translation>
    </message>
    <message>
        <source>Grosor lineas de rejilla</source>
        <translation>Grosor líneas de rejilla</translation>
    </message>
    <message>
        <source>Color lineas de rejilla</source>
        <translation>Color líneas de rejilla</translation>
    </message>
    <message>
        <source>Alternar colores lineas de datos</source>
        <translation>Alternar colores líneas de datos</translation>
    </message>
    <message>
        <source>Indice de localizador</source>
        <translation>Índice de localizador</translation>
    </message>
    <message>
        <source>Indices de localizador</source>
        <translation>Índices de localizador</translation>
    </message>
    <message>
        <source>Imagenes Svg</source>
        <translation>Imágenes Svg</translation>
    </message>
</context>
<context>
    <name>mapChartTema</name>
    <message>
        <source>Azul celúreo</source>
        <translation>Azul cerúleo</translation>
    </message>
</context>
<context>
    <name>VCGestorPaletas</name>
    <message>
        <source>Boton</source>
        <translation>Botón</translation>
    </message>
    <message>
        <source>Texto boton</source>
        <translation>Texto botón</translation>
    </message>
</context>
<context>
    <name>VCGestorDispositivosSerie</name>
    <message>
        <source>None</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Odd</source>
        <translation>Impar</translation>
    </message>
    <message>
        <source>Even</source>
        <translation>Par</translation>
    </message>
    <message>
        <source>Mark</source>
        <translation>Marca</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>Espacio</translation>
    </message>
</context>
<context>
    <name>VCKrtlBlockingSocket</name>
    <message>
        <source>Buscar entre límites por índice compejo</source>
        <translation>Buscar entre límites por índice complejo</translation>
    </message>
    <message>
        <source>Desconectar del servidor de deasarrollo</source>
        <translation>Desconectar del servidor de desarrollo</translation>
    </message>
    <message>
        <source>Desconectarde de carpeta compartida</source>
        <translation>Desconectar de carpeta compartida</translation>
    </message>
</context>
<context>
    <name>VSysInfo</name>
    <message>
        <source>Microsoft Windows basado en núleo CE</source>
        <translation>Microsoft Windows basado en núcleo CE</translation>
    </message>
</context>
</TS>
