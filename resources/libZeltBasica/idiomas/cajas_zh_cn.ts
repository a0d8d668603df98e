<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>EsNombrePathValido</name>
    <message>
        <source>El nombre no puede estar vacío</source>
        <translation>名称不能为空</translation>
    </message>
    <message>
        <source>El nombre no puede contener los caracteres .,-,&apos; &apos; al principio ni .,&apos; &apos; al final</source>
        <translation>名称不能以 .,-,&apos; &apos; 开头，也不能以 .,&apos; &apos; 结尾</translation>
    </message>
    <message>
        <source>El nombre no puede contener caracteres especiales (&lt;&gt;:&quot;/\|?]*)</source>
        <translation>名称不能包含特殊字符 (&lt;&gt;:&quot;/\|?]*)</translation>
    </message>
    <message>
        <source>El nombre no puede contener acentos</source>
        <translation>名称不能包含重音字符</translation>
    </message>
    <message>
        <source>El nombre esta reservado(CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9]))</source>
        <translation>该名称为保留名称 (CON,PRN,AUX,CLOCK,NUL,COM[1-9],LPT[1-9])</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>Se han corregido diferencias con sus maestros en los campos
%1</source>
        <translation>已更正以下字段与其主字段的差异
%1</translation>
    </message>
    <message>
        <source>proyecto de datos</source>
        <translation>数据项目</translation>
    </message>
    <message>
        <source>proyecto de aplicación</source>
        <translation>应用项目</translation>
    </message>
    <message>
        <source>El %1 %2 ha sido modificado.
¿Desea guardar los cambios?</source>
        <translation>%1 %2 已被修改。
是否保存更改？</translation>
    </message>
    <message>
        <source>No se puede añadir solución %1</source>
        <translation>无法添加解决方案 %1</translation>
    </message>
</context>
<context>
    <name>VCBankItem</name>
    <message>
        <source>Nombre no válido en el banco de ficheros: %1</source>
        <translation>文件库中的名称无效：%1</translation>
    </message>
</context>
<context>
    <name>VCMapCaja</name>
    <message>
        <source>Database</source>
        <translation>数据库</translation>
    </message>
    <message>
        <source>Databases</source>
        <translation>数据库</translation>
    </message>
    <message>
        <source>Aplicacion</source>
        <translation>应用</translation>
    </message>
    <message>
        <source>Aplicaciones</source>
        <translation>应用</translation>
    </message>
    <message>
        <source>Objetos añadidos</source>
        <translation>已添加的对象</translation>
    </message>
</context>
<context>
    <name>VCMapEstibador</name>
    <message>
        <source>El servidor ha enviado un proyecto dañado</source>
        <translation>服务器发送的项目已损坏</translation>
    </message>
    <message>
        <source>Se ha releído la caja: %1</source>
        <translation>已重新读取项目：%1</translation>
    </message>
    <message>
        <source>Sus cambios están en %1</source>
        <translation>您的更改保存在 %1</translation>
    </message>
    <message>
        <source>Proyecto no modificado</source>
        <translation>项目未被修改</translation>
    </message>
    <message>
        <source>No se ha podido bloquear el proyecto: %1 %2

%3</source>
        <translation>无法锁定项目：%1 %2

%3</translation>
    </message>
    <message>
        <source>Cargando proyecto de datos: %1</source>
        <translation>正在加载数据项目：%1</translation>
    </message>
    <message>
        <source>Cargando proyecto de aplicación: %1</source>
        <translation>正在加载应用项目：%1</translation>
    </message>
    <message>
        <source>No se puede leer el proyecto %1: está dañado o es de otra versión</source>
        <translation>无法读取项目 %1：已损坏或版本不同</translation>
    </message>
    <message>
        <source>No se localiza el proyecto heredado</source>
        <translation>找不到被继承的项目</translation>
    </message>
    <message>
        <source>Revise el check Compartido de las soluciones compartidas</source>
        <translation>请检查共享解决方案的“共享”选项</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Error de comunicación con %1</source>
        <translation>与 %1 通信出错</translation>
    </message>
    <message>
        <source>Su enganche ha caducado. Vuelva a conectarse al servidor.</source>
        <translation>您的会话已过期，请重新连接服务器。</translation>
    </message>
    <message>
        <source>No se ha podido guardar el proyecto %1
%2</source>
        <translation>无法保存项目 %1
%2</translation>
    </message>
    <message>
        <source>Nombre de fichero no válido: %1</source>
        <translation>文件名无效：%1</translation>
    </message>
    <message>
        <source>Es demasiado grande</source>
        <translation>太大</translation>
    </message>
    <message>
        <source>Modificar solución</source>
        <translation>修改解决方案</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>删除解决方案</translation>
    </message>
</context>
<context>
    <name>VCProyectoCarpeta</name>
    <message>
        <source>General</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>Varios</source>
        <translation>其他</translation>
    </message>
    <message>
        <source>Papelera</source>
        <translation>回收站</translation>
    </message>
    <message>
        <source>Atención</source>
        <translation>注意</translation>
    </message>
    <message>
        <source>Dudosos</source>
        <translation>存疑</translation>
    </message>
    <message>
        <source>Marcados</source>
        <translation>已标记</translation>
    </message>
    <message>
        <source>Visuales</source>
        <translation>可视</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>开始</translation>
    </message>
    <message>
        <source>Comunicaciones</source>
        <translation>通信</translation>
    </message>
    <message>
        <source>Utilidades</source>
        <translation>工具</translation>
    </message>
    <message>
        <source>Archivo</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Entrada</source>
        <translation>输入</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>输出</translation>
    </message>
    <message>
        <source>Recursos</source>
        <translation>资源</translation>
    </message>
    <message>
        <source>Procesos</source>
        <translation>过程</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Lupas</source>
        <translation>筛选器</translation>
    </message>
    <message>
        <source>Localizadores</source>
        <translation>定位器</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Menús</source>
        <translation>菜单</translation>
    </message>
    <message>
        <source>Rejillas</source>
        <translation>表格</translation>
    </message>
    <message>
        <source>Casilleros</source>
        <translation>卡片视图</translation>
    </message>
    <message>
        <source>Árboles</source>
        <translation>树</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Web</source>
        <translation>网页</translation>
    </message>
    <message>
        <source>Informes</source>
        <translation>报表</translation>
    </message>
    <message>
        <source>Marco</source>
        <translation>框架</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>界面</translation>
    </message>
    <message>
        <source>Acciones y menús</source>
        <translation>操作和菜单</translation>
    </message>
    <message>
        <source>Objetos 1</source>
        <translation>对象 1</translation>
    </message>
    <message>
        <source>Objetos 2</source>
        <translation>对象 2</translation>
    </message>
    <message>
        <source>Objetos 3</source>
        <translation>对象 3</translation>
    </message>
    <message>
        <source>Objetos 4</source>
        <translation>对象 4</translation>
    </message>
    <message>
        <source>Objetos 5</source>
        <translation>对象 5</translation>
    </message>
    <message>
        <source>Objetos 6</source>
        <translation>对象 6</translation>
    </message>
    <message>
        <source>Objetos 7</source>
        <translation>对象 7</translation>
    </message>
    <message>
        <source>Objetos 8</source>
        <translation>对象 8</translation>
    </message>
    <message>
        <source>Objetos 9</source>
        <translation>对象 9</translation>
    </message>
    <message>
        <source>Objetos 10</source>
        <translation>对象 10</translation>
    </message>
</context>
</TS>
