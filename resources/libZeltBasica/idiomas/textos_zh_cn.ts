<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>AvisoServidor</name>
    <message>
        <source>Sigue la versión anterior: %1</source>
        <translation>旧版本继续使用：%1</translation>
    </message>
    <message>
        <source>La versión nueva espera a que todos cierren la anterior: %1</source>
        <translation>新版本要等所有人关闭旧版本：%1</translation>
    </message>
    <message>
        <source>tabla %1, campo %2: no caben %3 de los valores guardados</source>
        <translation>表 %1，字段 %2：有 %3 个已存储的值放不下</translation>
    </message>
    <message>
        <source>tabla %1, índice único %2 de %3: la clave de %4 de sus fichas la tiene ya otra</source>
        <translation>表 %1，%3 的唯一索引 %2：有 %4 条记录的键已被其他记录占用</translation>
    </message>
    <message>
        <source>tabla %1, campo %2: más corto que la clave de %3. Guarde de nuevo %4</source>
        <translation>表 %1，字段 %2：比 %3 的键短。请重新保存 %4</translation>
    </message>
    <message>
        <source>%1 no se puede cargar</source>
        <translation>%1 无法加载</translation>
    </message>
    <message>
        <source>%1 hereda ahora %2: despliegue su solución</source>
        <translation>%1 现在继承 %2：请部署其解决方案</translation>
    </message>
    <message>
        <source>Esto no le llega a nadie: no hay un usuario %1, ni un grupo con miembros</source>
        <translation>此消息无人收到：没有名为 %1 的用户，也没有含成员的同名组</translation>
    </message>
</context>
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
    <name>MapActionComandos</name>
    <message>
        <source>Disparar objetos</source>
        <translation>触发对象</translation>
    </message>
    <message>
        <source>Ficha: Formulario de alta</source>
        <translation>记录：新增表单</translation>
    </message>
    <message>
        <source>Ficha: Formulario de modificación</source>
        <translation>记录：编辑表单</translation>
    </message>
    <message>
        <source>Ficha: Formulario de baja</source>
        <translation>记录：删除表单</translation>
    </message>
    <message>
        <source>Ficha: Fundir ficha</source>
        <translation>记录：合并记录</translation>
    </message>
    <message>
        <source>Ficha: Alta de maestro</source>
        <translation>记录：新增主记录</translation>
    </message>
    <message>
        <source>Ficha: Edición de maestro</source>
        <translation>记录：编辑主记录</translation>
    </message>
    <message>
        <source>Ficha: Localizar maestro</source>
        <translation>记录：查找主记录</translation>
    </message>
    <message>
        <source>Lista: Filtrar</source>
        <translation>列表：筛选</translation>
    </message>
    <message>
        <source>Lista: Rebuscar</source>
        <translation>列表：重新查找</translation>
    </message>
    <message>
        <source>Lista: Modificar campo</source>
        <translation>列表：修改字段</translation>
    </message>
    <message>
        <source>Lista: Modificar campo condicionado</source>
        <translation>列表：按条件修改字段</translation>
    </message>
    <message>
        <source>Lista: Multipartir</source>
        <translation>列表：拆分为多个</translation>
    </message>
    <message>
        <source>Lista: Partir</source>
        <translation>列表：拆分</translation>
    </message>
    <message>
        <source>Lista: Reordenar</source>
        <translation>列表：重新排序</translation>
    </message>
    <message>
        <source>Lista: Invertir</source>
        <translation>列表：反转</translation>
    </message>
    <message>
        <source>Lista: Generar lista con seleccionados</source>
        <translation>列表：用所选记录生成列表</translation>
    </message>
    <message>
        <source>Lista: Quitar de la lista el seleccionado</source>
        <translation>列表：从列表中移除所选项</translation>
    </message>
    <message>
        <source>Lista: Campos duplicados</source>
        <translation>列表：重复字段</translation>
    </message>
    <message>
        <source>Lista: Combinar</source>
        <translation>列表：合并</translation>
    </message>
    <message>
        <source>Navegante: Navegar a plurales de uno</source>
        <translation>导航：单条的明细</translation>
    </message>
    <message>
        <source>Navegante: Navegar a plurales de todos</source>
        <translation>导航：全部的明细</translation>
    </message>
    <message>
        <source>Navegante: Navegar a maestros</source>
        <translation>导航：主记录</translation>
    </message>
    <message>
        <source>Archivo: Multitarea (Procesos, colas y servicios)</source>
        <translation>文件：多任务（过程、队列和服务）</translation>
    </message>
    <message>
        <source>Archivo: Salir</source>
        <translation>文件：退出</translation>
    </message>
    <message>
        <source>Editar: Cortar</source>
        <translation>编辑：剪切</translation>
    </message>
    <message>
        <source>Editar: Copiar</source>
        <translation>编辑：复制</translation>
    </message>
    <message>
        <source>Editar: Pegar</source>
        <translation>编辑：粘贴</translation>
    </message>
    <message>
        <source>Ventana: Cerrar</source>
        <translation>窗口：关闭</translation>
    </message>
    <message>
        <source>Ventana: Cerrar todas</source>
        <translation>窗口：全部关闭</translation>
    </message>
    <message>
        <source>Ventana: Cascada</source>
        <translation>窗口：层叠</translation>
    </message>
    <message>
        <source>Ventana: Mosaico</source>
        <translation>窗口：平铺</translation>
    </message>
    <message>
        <source>Ventana: Panel anterior</source>
        <translation>窗口：上一个面板</translation>
    </message>
    <message>
        <source>Ventana: Panel siguiente</source>
        <translation>窗口：下一个面板</translation>
    </message>
    <message>
        <source>Ver: Pantalla completa</source>
        <translation>视图：全屏</translation>
    </message>
    <message>
        <source>Ayuda: Ayuda</source>
        <translation>帮助：帮助</translation>
    </message>
    <message>
        <source>Ayuda: Acerca de...</source>
        <translation>帮助：关于...</translation>
    </message>
    <message>
        <source>Disparar señal</source>
        <translation>发出信号</translation>
    </message>
    <message>
        <source>Archivo: Caché de fichas</source>
        <translation>文件：记录缓存</translation>
    </message>
    <message>
        <source>Página web</source>
        <translation>网页</translation>
    </message>
    <message>
        <source>Ejecutar proceso 2º Plano</source>
        <translation>在后台执行过程</translation>
    </message>
    <message>
        <source>Lista: generar vista con otro visor</source>
        <translation>列表：用其他方式查看</translation>
    </message>
    <message>
        <source>Archivo: Modificar contraseña del usuario</source>
        <translation>文件：更改用户密码</translation>
    </message>
    <message>
        <source>Archivo: Configurar impresoras lógicas</source>
        <translation>文件：配置逻辑打印机</translation>
    </message>
    <message>
        <source>Página web con inspector (Obsoleto)</source>
        <translation>带检查器的网页（已废弃）</translation>
    </message>
    <message>
        <source>Mensajes y alertas</source>
        <translation>消息和警报</translation>
    </message>
</context>
<context>
    <name>MapActualizacionModos</name>
    <message>
        <source>Acumular</source>
        <translation>累计</translation>
    </message>
    <message>
        <source>Valor absoluto</source>
        <translation>绝对值</translation>
    </message>
</context>
<context>
    <name>MapAgrupamientoInformeOrdenes</name>
    <message>
        <source>Ascendente</source>
        <translation>升序</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>降序</translation>
    </message>
</context>
<context>
    <name>MapAuxModelModosSincro</name>
    <message>
        <source>Manual</source>
        <translation>手动</translation>
    </message>
    <message>
        <source>Al inicio</source>
        <translation>开始时</translation>
    </message>
    <message>
        <source>Al cambiar el seleccionado del modelo principal</source>
        <translation>主模型选中项改变时</translation>
    </message>
    <message>
        <source>LISTA: Un modelo por cada ítem del modelo principal</source>
        <translation>列表：主模型每项一个模型</translation>
    </message>
</context>
<context>
    <name>MapBlocFormulariosCambiosEnFicha</name>
    <message>
        <source>Pregunta</source>
        <translation>询问</translation>
    </message>
    <message>
        <source>Acepta</source>
        <translation>接受</translation>
    </message>
    <message>
        <source>Cancela</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>MapCalculoInformeModos</name>
    <message>
        <source>Acumulado</source>
        <translation>累计值</translation>
    </message>
    <message>
        <source>Absoluto</source>
        <translation>绝对值</translation>
    </message>
</context>
<context>
    <name>MapCampoDireccionesHermano</name>
    <message>
        <source>Anterior</source>
        <translation>上一个</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>下一个</translation>
    </message>
</context>
<context>
    <name>MapCampoModosBuscar</name>
    <message>
        <source>Igual</source>
        <translation>等于</translation>
    </message>
    <message>
        <source>Igual o mayor</source>
        <translation>大于或等于</translation>
    </message>
    <message>
        <source>Igual o menor</source>
        <translation>小于或等于</translation>
    </message>
    <message>
        <source>Mayor</source>
        <translation>大于</translation>
    </message>
    <message>
        <source>Menor</source>
        <translation>小于</translation>
    </message>
    <message>
        <source>Primero</source>
        <translation>第一个</translation>
    </message>
    <message>
        <source>Ultimo</source>
        <translation>最后一个</translation>
    </message>
</context>
<context>
    <name>MapCampoModosGenerarClave</name>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Siguiente al último</source>
        <translation>最后一个之后</translation>
    </message>
    <message>
        <source>Contador en variable</source>
        <translation>变量中的计数器</translation>
    </message>
</context>
<context>
    <name>MapCampoTipos</name>
    <message>
        <source>Alfa 256</source>
        <translation>Alfa 256</translation>
    </message>
    <message>
        <source>Alfa 128</source>
        <translation>Alfa 128</translation>
    </message>
    <message>
        <source>Alfa 64</source>
        <translation>Alfa 64</translation>
    </message>
    <message>
        <source>Alfa 40</source>
        <translation>Alfa 40</translation>
    </message>
    <message>
        <source>Alfa Latin1</source>
        <translation>Alfa Latin1</translation>
    </message>
    <message>
        <source>Alfa UTF-16</source>
        <translation>Alfa UTF-16</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Booleano</source>
        <translation>布尔</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>对象</translation>
    </message>
    <message>
        <source>Fórmula numérica</source>
        <translation>数字公式</translation>
    </message>
    <message>
        <source>Fórmula alfabética</source>
        <translation>文本公式</translation>
    </message>
    <message>
        <source>Fórmula fecha</source>
        <translation>日期公式</translation>
    </message>
    <message>
        <source>Fórmula tiempo</source>
        <translation>日期时间公式</translation>
    </message>
    <message>
        <source>Fórmula plural</source>
        <translation>明细公式</translation>
    </message>
    <message>
        <source>Fórmula dinámica</source>
        <translation>动态公式</translation>
    </message>
    <message>
        <source>Puntero virtual</source>
        <translation>虚拟指针</translation>
    </message>
</context>
<context>
    <name>MapCampoTiposObjeto</name>
    <message>
        <source>Dibujo</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Texto enriquecido</source>
        <translation>富文本</translation>
    </message>
    <message>
        <source>Binario</source>
        <translation>二进制</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
</context>
<context>
    <name>MapCampoTiposPuntero</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Maestro</source>
        <translation>主记录</translation>
    </message>
    <message>
        <source>Estática</source>
        <translation>静态</translation>
    </message>
    <message>
        <source>Indirecto real</source>
        <translation>实际间接</translation>
    </message>
    <message>
        <source>Indirecto virtual</source>
        <translation>虚拟间接</translation>
    </message>
    <message>
        <source>Singular de plural por posición</source>
        <translation>按位置取一条明细</translation>
    </message>
    <message>
        <source>Singular de plural por índice</source>
        <translation>按索引取一条明细</translation>
    </message>
    <message>
        <source>Hermano contiguo</source>
        <translation>相邻同级</translation>
    </message>
    <message>
        <source>Maestro extensión</source>
        <translation>扩展主记录</translation>
    </message>
</context>
<context>
    <name>MapCasilleroBarrasScroll</name>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>水平</translation>
    </message>
</context>
<context>
    <name>MapCasilleroComandos</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Editar sobre el casillero</source>
        <translation>在卡片视图中编辑</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>执行过程</translation>
    </message>
    <message>
        <source>Abrir formulario de modificación</source>
        <translation>打开编辑表单</translation>
    </message>
</context>
<context>
    <name>MapChartAnimaciones</name>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>网格</translation>
    </message>
    <message>
        <source>Series</source>
        <translation>系列</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>全部</translation>
    </message>
</context>
<context>
    <name>MapChartModosLeyenda</name>
    <message>
        <source>Oculta</source>
        <translation>隐藏</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>可见</translation>
    </message>
    <message>
        <source>Interactiva</source>
        <translation>交互</translation>
    </message>
</context>
<context>
    <name>MapChartOrdenarPor</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>类别</translation>
    </message>
    <message>
        <source>Valores</source>
        <translation>值</translation>
    </message>
</context>
<context>
    <name>MapChartOrdenes</name>
    <message>
        <source>Ascendente</source>
        <translation>升序</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>降序</translation>
    </message>
</context>
<context>
    <name>MapChartPosicionesLeyenda</name>
    <message>
        <source>Arriba</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
</context>
<context>
    <name>MapChartTemas</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Claro</source>
        <translation>浅色</translation>
    </message>
    <message>
        <source>Azul celúreo</source>
        <translation>天蓝色</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>暗色</translation>
    </message>
    <message>
        <source>Marrón arena</source>
        <translation>沙棕色</translation>
    </message>
    <message>
        <source>Azul NCS</source>
        <translation>NCS 蓝</translation>
    </message>
    <message>
        <source>Alto contraste</source>
        <translation>高对比度</translation>
    </message>
    <message>
        <source>Azul hielo</source>
        <translation>冰蓝色</translation>
    </message>
    <message>
        <source>Verde</source>
        <translation>绿色</translation>
    </message>
</context>
<context>
    <name>MapColaPrioridades</name>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Baja</source>
        <translation>低</translation>
    </message>
    <message>
        <source>Muy baja</source>
        <translation>很低</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposAncho</name>
    <message>
        <source>Interactivo</source>
        <translation>交互</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>固定</translation>
    </message>
    <message>
        <source>Máximo disponible</source>
        <translation>最大可用</translation>
    </message>
    <message>
        <source>Adaptado al contenido</source>
        <translation>适应内容</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposContenidoPie</name>
    <message>
        <source>Sin Contenido</source>
        <translation>无内容</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Suma acumulada de toda la columna</source>
        <translation>整列累计和</translation>
    </message>
    <message>
        <source>Fórmula absoluta numérica</source>
        <translation>绝对数字公式</translation>
    </message>
    <message>
        <source>Fórmula acumulable</source>
        <translation>可累计公式</translation>
    </message>
    <message>
        <source>Fórmula acumulable en 3er plano</source>
        <translation>在服务器上累计的公式</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposEditor</name>
    <message>
        <source>Por defecto</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Edición alfabética</source>
        <translation>文本编辑</translation>
    </message>
    <message>
        <source>TextEditBrowser</source>
        <translation>文本浏览编辑框</translation>
    </message>
    <message>
        <source>Edición numérica</source>
        <translation>数字编辑</translation>
    </message>
    <message>
        <source>BoundFieldEdit</source>
        <translation>绑定字段编辑框</translation>
    </message>
    <message>
        <source>Edición Fecha/Hora</source>
        <translation>日期/时间编辑</translation>
    </message>
    <message>
        <source>Edición Fecha</source>
        <translation>日期编辑</translation>
    </message>
    <message>
        <source>Edición Hora</source>
        <translation>时间编辑</translation>
    </message>
    <message>
        <source>ComboBox</source>
        <translation>组合框</translation>
    </message>
    <message>
        <source>ImageEdit</source>
        <translation>图片编辑框</translation>
    </message>
    <message>
        <source>Edición fórmula</source>
        <translation>公式编辑</translation>
    </message>
    <message>
        <source>Edición senda de fichero</source>
        <translation>文件路径编辑</translation>
    </message>
    <message>
        <source>Edición senda de directorio</source>
        <translation>目录路径编辑</translation>
    </message>
    <message>
        <source>Data Catcher Edit</source>
        <translation>数据采集编辑框</translation>
    </message>
</context>
<context>
    <name>MapColumnaTiposMenuEdicionCuerpo</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Botón izquierda</source>
        <translation>左侧按钮</translation>
    </message>
    <message>
        <source>Botón derecha</source>
        <translation>右侧按钮</translation>
    </message>
    <message>
        <source>Botón oculto</source>
        <translation>隐藏按钮</translation>
    </message>
</context>
<context>
    <name>MapComponenteBusquedaGruposIndices</name>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Complejo</source>
        <translation>复合</translation>
    </message>
</context>
<context>
    <name>MapComponenteBusquedaMezclas</name>
    <message>
        <source>Cruzar</source>
        <translation>交集</translation>
    </message>
    <message>
        <source>Añadir</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>移除</translation>
    </message>
</context>
<context>
    <name>MapComponenteBusquedaModos</name>
    <message>
        <source>Todo el fichero</source>
        <translation>整个文件</translation>
    </message>
    <message>
        <source>Parte izquierda clave</source>
        <translation>键的左部</translation>
    </message>
    <message>
        <source>Entre límites</source>
        <translation>按范围</translation>
    </message>
</context>
<context>
    <name>MapControlBarrasHerramientas</name>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Iconos</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>Texto e iconos</source>
        <translation>文本和图标</translation>
    </message>
</context>
<context>
    <name>MapControlBarrasScroll</name>
    <message>
        <source>Automático</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Nunca</source>
        <translation>从不</translation>
    </message>
    <message>
        <source>Siempre</source>
        <translation>始终</translation>
    </message>
</context>
<context>
    <name>MapControlBordes</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Caja a nivel</source>
        <translation>平面方框</translation>
    </message>
    <message>
        <source>Caja hundido</source>
        <translation>凹陷方框</translation>
    </message>
    <message>
        <source>Caja elevado</source>
        <translation>凸起方框</translation>
    </message>
    <message>
        <source>Panel a nivel</source>
        <translation>平面面板</translation>
    </message>
    <message>
        <source>Panel hundido</source>
        <translation>凹陷面板</translation>
    </message>
    <message>
        <source>Panel elevado</source>
        <translation>凸起面板</translation>
    </message>
    <message>
        <source>Con estilo a nivel</source>
        <translation>样式平面</translation>
    </message>
    <message>
        <source>Con estilo hundido</source>
        <translation>样式凹陷</translation>
    </message>
    <message>
        <source>Con estilo elevado</source>
        <translation>样式凸起</translation>
    </message>
</context>
<context>
    <name>MapControlComandos</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Alta de maestro</source>
        <translation>新增主记录</translation>
    </message>
    <message>
        <source>Edición de maestro</source>
        <translation>编辑主记录</translation>
    </message>
    <message>
        <source>Localizar maestro</source>
        <translation>查找主记录</translation>
    </message>
    <message>
        <source>Acción</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>菜单</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>执行过程</translation>
    </message>
    <message>
        <source>Ejecutar manejador de evento</source>
        <translation>执行事件处理器</translation>
    </message>
    <message>
        <source>Moverse a hermano</source>
        <translation>移至同级</translation>
    </message>
    <message>
        <source>Mostrar subformulario modal</source>
        <translation>显示模态子表单</translation>
    </message>
    <message>
        <source>Mostrar subformulario popup</source>
        <translation>显示弹出子表单</translation>
    </message>
    <message>
        <source>Aceptar controlado</source>
        <translation>受控接受</translation>
    </message>
    <message>
        <source>Cancelar controlado</source>
        <translation>受控取消</translation>
    </message>
    <message>
        <source>Eliminar controlado</source>
        <translation>受控删除</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>撤销</translation>
    </message>
    <message>
        <source>Deshacer controlado</source>
        <translation>受控撤销</translation>
    </message>
    <message>
        <source>Mover foco al control siguiente</source>
        <translation>焦点移至下一个控件</translation>
    </message>
    <message>
        <source>Mover foco al control anterior</source>
        <translation>焦点移至上一个控件</translation>
    </message>
    <message>
        <source>Aceptar sin cerrar</source>
        <translation>接受但不关闭</translation>
    </message>
    <message>
        <source>Alta de ficha en tabla de extensión</source>
        <translation>在扩展表中新增记录</translation>
    </message>
    <message>
        <source>Alta controlada de ficha en tabla de extensión</source>
        <translation>在扩展表中受控新增记录</translation>
    </message>
</context>
<context>
    <name>MapControlInformeTipos</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Texto enriquecido</source>
        <translation>富文本</translation>
    </message>
    <message>
        <source>Dibujo estático</source>
        <translation>静态图片</translation>
    </message>
    <message>
        <source>Campo objeto dibujo</source>
        <translation>图片对象字段</translation>
    </message>
    <message>
        <source>Figura</source>
        <translation>图形</translation>
    </message>
    <message>
        <source>SubInforme</source>
        <translation>子报表</translation>
    </message>
    <message>
        <source>Código de barras</source>
        <translation>条形码</translation>
    </message>
    <message>
        <source>Secuencia de escape</source>
        <translation>转义序列</translation>
    </message>
</context>
<context>
    <name>MapControlInformeTiposBarCode</name>
    <message>
        <source>Ean13</source>
        <translation>Ean13</translation>
    </message>
    <message>
        <source>Ean8</source>
        <translation>Ean8</translation>
    </message>
    <message>
        <source>UPC</source>
        <translation>UPC</translation>
    </message>
    <message>
        <source>Code39</source>
        <translation>Code39</translation>
    </message>
    <message>
        <source>Code39ext</source>
        <translation>Code39ext</translation>
    </message>
    <message>
        <source>Interleaved25</source>
        <translation>Interleaved25</translation>
    </message>
    <message>
        <source>Codabar</source>
        <translation>Codabar</translation>
    </message>
    <message>
        <source>Code128</source>
        <translation>Code128</translation>
    </message>
    <message>
        <source>Code11</source>
        <translation>Code11</translation>
    </message>
</context>
<context>
    <name>MapControlInformeTiposDeFigura</name>
    <message>
        <source>Línea horizontal</source>
        <translation>水平线</translation>
    </message>
    <message>
        <source>Línea vertical</source>
        <translation>垂直线</translation>
    </message>
    <message>
        <source>Rectángulo</source>
        <translation>矩形</translation>
    </message>
    <message>
        <source>Rectángulo redondeado</source>
        <translation>圆角矩形</translation>
    </message>
    <message>
        <source>Elipse</source>
        <translation>椭圆</translation>
    </message>
</context>
<context>
    <name>MapControlIniciosSemana</name>
    <message>
        <source>Inicio semana Lunes</source>
        <translation>每周从星期一开始</translation>
    </message>
    <message>
        <source>Inicio semana Domingo</source>
        <translation>每周从星期日开始</translation>
    </message>
</context>
<context>
    <name>MapControlModosCarga</name>
    <message>
        <source>Al inicializar</source>
        <translation>初始化时</translation>
    </message>
    <message>
        <source>Al mostrar la primera vez</source>
        <translation>首次显示时</translation>
    </message>
    <message>
        <source>Siempre que se muestra</source>
        <translation>每次显示时</translation>
    </message>
</context>
<context>
    <name>MapControlOpcionesEditFecha</name>
    <message>
        <source>Sin calendario</source>
        <translation>无日历</translation>
    </message>
    <message>
        <source>Con calendario</source>
        <translation>有日历</translation>
    </message>
</context>
<context>
    <name>MapControlOpcionesSplitter</name>
    <message>
        <source>Horizontal</source>
        <translation>水平</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
</context>
<context>
    <name>MapControlOpcionesVisorHtml</name>
    <message>
        <source>Contenido=Url</source>
        <translation>内容=网址</translation>
    </message>
    <message>
        <source>Contenido=Texto Html</source>
        <translation>内容=HTML 文本</translation>
    </message>
</context>
<context>
    <name>MapControlPosicionesTabs</name>
    <message>
        <source>Arriba</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
</context>
<context>
    <name>MapControlTipos</name>
    <message>
        <source>Dibujo</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Caja de grupo</source>
        <translation>分组框</translation>
    </message>
    <message>
        <source>Texto estático</source>
        <translation>静态文本</translation>
    </message>
    <message>
        <source>Nombre de campo</source>
        <translation>字段名称</translation>
    </message>
    <message>
        <source>Edición alfabética</source>
        <translation>文本编辑</translation>
    </message>
    <message>
        <source>Botón</source>
        <translation>按钮</translation>
    </message>
    <message>
        <source>Botón de radio</source>
        <translation>单选按钮</translation>
    </message>
    <message>
        <source>Botón de check</source>
        <translation>复选框</translation>
    </message>
    <message>
        <source>Edición numérica</source>
        <translation>数字编辑</translation>
    </message>
    <message>
        <source>Calendario</source>
        <translation>日历</translation>
    </message>
    <message>
        <source>Barra de progreso</source>
        <translation>进度条</translation>
    </message>
    <message>
        <source>Deslizador</source>
        <translation>滑块</translation>
    </message>
    <message>
        <source>Dial</source>
        <translation>旋钮</translation>
    </message>
    <message>
        <source>Separador de formularios</source>
        <translation>表单标签页</translation>
    </message>
    <message>
        <source>ComboBox</source>
        <translation>组合框</translation>
    </message>
    <message>
        <source>ListBox</source>
        <translation>列表框</translation>
    </message>
    <message>
        <source>Vista de datos</source>
        <translation>数据视图</translation>
    </message>
    <message>
        <source>Caja de formularios</source>
        <translation>表单工具箱</translation>
    </message>
    <message>
        <source>Caja de texto</source>
        <translation>文本框</translation>
    </message>
    <message>
        <source>Pelicula</source>
        <translation>动画</translation>
    </message>
    <message>
        <source>Visor HTML</source>
        <translation>HTML 查看器</translation>
    </message>
    <message>
        <source>Objeto dibujo</source>
        <translation>图片对象</translation>
    </message>
    <message>
        <source>Layout</source>
        <translation>布局</translation>
    </message>
    <message>
        <source>Espaciador</source>
        <translation>间隔</translation>
    </message>
    <message>
        <source>Edición Fecha/Hora</source>
        <translation>日期/时间编辑</translation>
    </message>
    <message>
        <source>Edición Fecha</source>
        <translation>日期编辑</translation>
    </message>
    <message>
        <source>Edición Hora</source>
        <translation>时间编辑</translation>
    </message>
    <message>
        <source>Caja de texto enriquecido</source>
        <translation>富文本框</translation>
    </message>
    <message>
        <source>Pila de formularios</source>
        <translation>表单堆栈</translation>
    </message>
    <message>
        <source>Reloj</source>
        <translation>时钟</translation>
    </message>
    <message>
        <source>Manómetro</source>
        <translation>压力表</translation>
    </message>
    <message>
        <source>Termómetro</source>
        <translation>温度计</translation>
    </message>
    <message>
        <source>Rueda</source>
        <translation>滚轮</translation>
    </message>
    <message>
        <source>Imagen Svg</source>
        <translation>SVG 图像</translation>
    </message>
    <message>
        <source>Botón Svg</source>
        <translation>SVG 按钮</translation>
    </message>
    <message>
        <source>Interruptor Svg</source>
        <translation>SVG 开关</translation>
    </message>
    <message>
        <source>Switch Svg</source>
        <translation>SVG 拨动开关</translation>
    </message>
    <message>
        <source>Reloj indicador Svg</source>
        <translation>SVG 指针表</translation>
    </message>
    <message>
        <source>Menú arbolado</source>
        <translation>树形菜单</translation>
    </message>
    <message>
        <source>Edición fórmula</source>
        <translation>公式编辑</translation>
    </message>
    <message>
        <source>Edición senda de fichero</source>
        <translation>文件路径编辑</translation>
    </message>
    <message>
        <source>Edición senda de directorio</source>
        <translation>目录路径编辑</translation>
    </message>
    <message>
        <source>Splitter</source>
        <translation>分隔条</translation>
    </message>
    <message>
        <source>Data Catcher Edit</source>
        <translation>数据采集编辑框</translation>
    </message>
    <message>
        <source>Tree Widget</source>
        <translation>树控件</translation>
    </message>
    <message>
        <source>Área de scroll</source>
        <translation>滚动区域</translation>
    </message>
</context>
<context>
    <name>MapControlTiposEspaciador</name>
    <message>
        <source>Espaciador fijo</source>
        <translation>固定间隔</translation>
    </message>
    <message>
        <source>Espaciador expandible</source>
        <translation>可扩展间隔</translation>
    </message>
</context>
<context>
    <name>MapControlTiposMenuBoton</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Botón izquierda</source>
        <translation>左侧按钮</translation>
    </message>
    <message>
        <source>Botón derecha</source>
        <translation>右侧按钮</translation>
    </message>
    <message>
        <source>Botón oculto</source>
        <translation>隐藏按钮</translation>
    </message>
</context>
<context>
    <name>MapControlTiposRedimensionEnLayout</name>
    <message>
        <source>Por defecto</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>固定</translation>
    </message>
    <message>
        <source>Proporcional</source>
        <translation>按比例</translation>
    </message>
</context>
<context>
    <name>MapCoverFlowModos</name>
    <message>
        <source>Campo objeto dibujo</source>
        <translation>图片对象字段</translation>
    </message>
    <message>
        <source>Formulario</source>
        <translation>表单</translation>
    </message>
</context>
<context>
    <name>MapDllFuncionTiposDato</name>
    <message>
        <source>void</source>
        <translation>void</translation>
    </message>
    <message>
        <source>char</source>
        <translation>char</translation>
    </message>
    <message>
        <source>unsigned char</source>
        <translation>unsigned char</translation>
    </message>
    <message>
        <source>short</source>
        <translation>short</translation>
    </message>
    <message>
        <source>unsigned short</source>
        <translation>unsigned short</translation>
    </message>
    <message>
        <source>int</source>
        <translation>int</translation>
    </message>
    <message>
        <source>unsigned int</source>
        <translation>unsigned int</translation>
    </message>
    <message>
        <source>long</source>
        <translation>long</translation>
    </message>
    <message>
        <source>unsigned long</source>
        <translation>unsigned long</translation>
    </message>
    <message>
        <source>long long</source>
        <translation>long long</translation>
    </message>
    <message>
        <source>unsigned long long</source>
        <translation>unsigned long long</translation>
    </message>
    <message>
        <source>bool</source>
        <translation>bool</translation>
    </message>
    <message>
        <source>float</source>
        <translation>float</translation>
    </message>
    <message>
        <source>double</source>
        <translation>double</translation>
    </message>
    <message>
        <source>const void*</source>
        <translation>const void*</translation>
    </message>
    <message>
        <source>const char*</source>
        <translation>const char*</translation>
    </message>
    <message>
        <source>const unsigned char*</source>
        <translation>const unsigned char*</translation>
    </message>
    <message>
        <source>const short*</source>
        <translation>const short*</translation>
    </message>
    <message>
        <source>const unsigned short*</source>
        <translation>const unsigned short*</translation>
    </message>
    <message>
        <source>const int*</source>
        <translation>const int*</translation>
    </message>
    <message>
        <source>const unsigned int*</source>
        <translation>const unsigned int*</translation>
    </message>
    <message>
        <source>const long*</source>
        <translation>const long*</translation>
    </message>
    <message>
        <source>const unsigned long*</source>
        <translation>const unsigned long*</translation>
    </message>
    <message>
        <source>const long long*</source>
        <translation>const long long*</translation>
    </message>
    <message>
        <source>const unsigned long long*</source>
        <translation>const unsigned long long*</translation>
    </message>
    <message>
        <source>const bool*</source>
        <translation>const bool*</translation>
    </message>
    <message>
        <source>const float*</source>
        <translation>const float*</translation>
    </message>
    <message>
        <source>const double*</source>
        <translation>const double*</translation>
    </message>
</context>
<context>
    <name>MapDockModosAparcamiento</name>
    <message>
        <source>Incluir</source>
        <translation>包含</translation>
    </message>
    <message>
        <source>Añadir</source>
        <translation>添加</translation>
    </message>
</context>
<context>
    <name>MapDockPosiciones</name>
    <message>
        <source>Arriba</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
</context>
<context>
    <name>MapDockTiposWidget</name>
    <message>
        <source>Dock</source>
        <translation>停靠面板</translation>
    </message>
    <message>
        <source>Toolbar</source>
        <translation>工具栏</translation>
    </message>
</context>
<context>
    <name>MapEjeAliineamientos</name>
    <message>
        <source>Izquierda/Abajo</source>
        <translation>左/下</translation>
    </message>
    <message>
        <source>Derecha/Arriba</source>
        <translation>右/上</translation>
    </message>
</context>
<context>
    <name>MapEjeTipos</name>
    <message>
        <source>Eje categorías</source>
        <translation>类别轴</translation>
    </message>
    <message>
        <source>Eje valores</source>
        <translation>数值轴</translation>
    </message>
</context>
<context>
    <name>MapEjeTiposCategoria</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>日期时间</translation>
    </message>
</context>
<context>
    <name>MapEsquemaItemTipos</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>过程</translation>
    </message>
    <message>
        <source>Imagen Svg</source>
        <translation>SVG 图像</translation>
    </message>
</context>
<context>
    <name>MapEventoConnectParametros</name>
    <message>
        <source>Nº tecla</source>
        <translation>按键编号</translation>
    </message>
    <message>
        <source>Shift pulsado</source>
        <translation>按住 Shift</translation>
    </message>
    <message>
        <source>Control pulsado</source>
        <translation>按住 Control</translation>
    </message>
    <message>
        <source>Alt pulsado</source>
        <translation>按住 Alt</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Nº botón</source>
        <translation>按钮编号</translation>
    </message>
    <message>
        <source>Posición x</source>
        <translation>X 位置</translation>
    </message>
    <message>
        <source>Posición y</source>
        <translation>Y 位置</translation>
    </message>
    <message>
        <source>Posición x global</source>
        <translation>全局 X 位置</translation>
    </message>
    <message>
        <source>Posición y global</source>
        <translation>全局 Y 位置</translation>
    </message>
    <message>
        <source>Posición x antigua</source>
        <translation>原 X 位置</translation>
    </message>
    <message>
        <source>Posición y antigua</source>
        <translation>原 Y 位置</translation>
    </message>
    <message>
        <source>Posición x nueva</source>
        <translation>新 X 位置</translation>
    </message>
    <message>
        <source>Posición y nueva</source>
        <translation>新 Y 位置</translation>
    </message>
    <message>
        <source>Anchura antigua</source>
        <translation>原宽度</translation>
    </message>
    <message>
        <source>Altura antigua</source>
        <translation>原高度</translation>
    </message>
    <message>
        <source>Anchura nueva</source>
        <translation>新宽度</translation>
    </message>
    <message>
        <source>Altura nueva</source>
        <translation>新高度</translation>
    </message>
    <message>
        <source>Nuevo nº ítem de la lista</source>
        <translation>列表新项编号</translation>
    </message>
    <message>
        <source>Url</source>
        <translation>网址</translation>
    </message>
    <message>
        <source>Porcentaje progreso</source>
        <translation>进度百分比</translation>
    </message>
    <message>
        <source>OK</source>
        <translation>确定</translation>
    </message>
</context>
<context>
    <name>MapEventoConnectSignals</name>
    <message>
        <source>Gana foco</source>
        <translation>获得焦点</translation>
    </message>
    <message>
        <source>Pierde foco</source>
        <translation>失去焦点</translation>
    </message>
    <message>
        <source>Tecla pulsada</source>
        <translation>按下按键</translation>
    </message>
    <message>
        <source>Tecla soltada</source>
        <translation>松开按键</translation>
    </message>
    <message>
        <source>Ratón: botón doble-click</source>
        <translation>鼠标：双击</translation>
    </message>
    <message>
        <source>Ratón: botón pulsado</source>
        <translation>鼠标：按下按钮</translation>
    </message>
    <message>
        <source>Ratón: botón soltado</source>
        <translation>鼠标：松开按钮</translation>
    </message>
    <message>
        <source>Ratón: movimiento</source>
        <translation>鼠标：移动</translation>
    </message>
    <message>
        <source>Ventana movida</source>
        <translation>窗口移动</translation>
    </message>
    <message>
        <source>Ventana redimensionada</source>
        <translation>窗口调整大小</translation>
    </message>
    <message>
        <source>Ítem: cambio de seleccionado</source>
        <translation>项：选中改变</translation>
    </message>
    <message>
        <source>Post-Inicializado</source>
        <translation>初始化之后</translation>
    </message>
    <message>
        <source>Timer</source>
        <translation>定时器</translation>
    </message>
    <message>
        <source>Botón pulsado</source>
        <translation>按下按钮</translation>
    </message>
    <message>
        <source>Acción disparada</source>
        <translation>触发操作</translation>
    </message>
    <message>
        <source>Ítem: activado</source>
        <translation>项：激活</translation>
    </message>
    <message>
        <source>Ítem: simple-click</source>
        <translation>项：单击</translation>
    </message>
    <message>
        <source>Ítem: doble-click</source>
        <translation>项：双击</translation>
    </message>
    <message>
        <source>Drop finalizado</source>
        <translation>拖放完成</translation>
    </message>
    <message>
        <source>Edición iniciada</source>
        <translation>开始编辑</translation>
    </message>
    <message>
        <source>Edición aceptada</source>
        <translation>接受编辑</translation>
    </message>
    <message>
        <source>Edición cancelada</source>
        <translation>取消编辑</translation>
    </message>
    <message>
        <source>Value changed</source>
        <translation>值改变</translation>
    </message>
    <message>
        <source>Pre-Inicialización</source>
        <translation>初始化之前</translation>
    </message>
    <message>
        <source>Link clicked</source>
        <translation>点击链接</translation>
    </message>
    <message>
        <source>Load started</source>
        <translation>开始加载</translation>
    </message>
    <message>
        <source>Load progress</source>
        <translation>加载进度</translation>
    </message>
    <message>
        <source>Load finished</source>
        <translation>加载完成</translation>
    </message>
    <message>
        <source>Url changed</source>
        <translation>网址改变</translation>
    </message>
    <message>
        <source>Ítem: pre cambio de seleccionado</source>
        <translation>项：选中改变之前</translation>
    </message>
    <message>
        <source>Contents Changed (Obsoleta)</source>
        <translation>内容改变（已废弃）</translation>
    </message>
    <message>
        <source>On close</source>
        <translation>关闭时</translation>
    </message>
    <message>
        <source>On show</source>
        <translation>显示时</translation>
    </message>
    <message>
        <source>On hide</source>
        <translation>隐藏时</translation>
    </message>
    <message>
        <source>Pre-Edición aceptada</source>
        <translation>接受编辑之前</translation>
    </message>
    <message>
        <source>Pre-Edición cancelada</source>
        <translation>取消编辑之前</translation>
    </message>
    <message>
        <source>Vista activada</source>
        <translation>视图激活</translation>
    </message>
    <message>
        <source>Vista añadida</source>
        <translation>视图添加</translation>
    </message>
    <message>
        <source>Pre-Vista cerrada</source>
        <translation>视图关闭之前</translation>
    </message>
    <message>
        <source>Vista cerrada</source>
        <translation>视图关闭</translation>
    </message>
    <message>
        <source>Lista cambiada</source>
        <translation>列表改变</translation>
    </message>
</context>
<context>
    <name>MapFichaExtensionModos</name>
    <message>
        <source>Campo puntero</source>
        <translation>指针字段</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>过程</translation>
    </message>
</context>
<context>
    <name>MapFichaExtensionOpFlags</name>
    <message>
        <source>Previo a la operación principal</source>
        <translation>主操作之前</translation>
    </message>
    <message>
        <source>Alta ficha extensión permitida</source>
        <translation>允许新增扩展记录</translation>
    </message>
    <message>
        <source>Baja ficha extensión permitida</source>
        <translation>允许删除扩展记录</translation>
    </message>
    <message>
        <source>Modificación ficha extensión permitida</source>
        <translation>允许修改扩展记录</translation>
    </message>
    <message>
        <source>Botón alta tabla extensión</source>
        <translation>扩展表新增按钮</translation>
    </message>
    <message>
        <source>Botón baja tabla extensión</source>
        <translation>扩展表删除按钮</translation>
    </message>
</context>
<context>
    <name>MapGenericAlineaciones</name>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
    <message>
        <source>Centrado</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Justificado</source>
        <translation>两端对齐</translation>
    </message>
    <message>
        <source>Arriba</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下</translation>
    </message>
</context>
<context>
    <name>MapGenericAspectosDibujo</name>
    <message>
        <source>Original centrado</source>
        <translation>原始大小居中</translation>
    </message>
    <message>
        <source>Estirar / Encoger</source>
        <translation>拉伸 / 收缩</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>按比例但不放大</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>按比例</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>平铺</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>原始大小</translation>
    </message>
</context>
<context>
    <name>MapGenericCombinacionTeclas</name>
    <message>
        <source>Tecla</source>
        <translation>按键</translation>
    </message>
    <message>
        <source>Shift + Tecla</source>
        <translation>Shift + 按键</translation>
    </message>
    <message>
        <source>Control + Tecla</source>
        <translation>Control + 按键</translation>
    </message>
    <message>
        <source>Control + Shift + Tecla</source>
        <translation>Control + Shift + 按键</translation>
    </message>
</context>
<context>
    <name>MapGenericEstilosLinea</name>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Sólida</source>
        <translation>实线</translation>
    </message>
    <message>
        <source>Guiones</source>
        <translation>虚线</translation>
    </message>
    <message>
        <source>Puntos</source>
        <translation>点线</translation>
    </message>
    <message>
        <source>Guión punto</source>
        <translation>点划线</translation>
    </message>
    <message>
        <source>Guión punto punto</source>
        <translation>双点划线</translation>
    </message>
</context>
<context>
    <name>MapGenericOrientaciones</name>
    <message>
        <source>Horizontal</source>
        <translation>水平</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
</context>
<context>
    <name>MapGenericOrigenDeDatos</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Ficha</source>
        <translation>记录</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>列表</translation>
    </message>
</context>
<context>
    <name>MapGenericPosiciones</name>
    <message>
        <source>Arriba</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下</translation>
    </message>
</context>
<context>
    <name>MapGenericSizeIconos</name>
    <message>
        <source>Pequeño</source>
        <translation>小</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>大</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>原始大小</translation>
    </message>
</context>
<context>
    <name>MapGenericTeclasAceleradoras</name>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>F1</source>
        <translation>F1</translation>
    </message>
    <message>
        <source>F2</source>
        <translation>F2</translation>
    </message>
    <message>
        <source>F3</source>
        <translation>F3</translation>
    </message>
    <message>
        <source>F4</source>
        <translation>F4</translation>
    </message>
    <message>
        <source>F5</source>
        <translation>F5</translation>
    </message>
    <message>
        <source>F6</source>
        <translation>F6</translation>
    </message>
    <message>
        <source>F7</source>
        <translation>F7</translation>
    </message>
    <message>
        <source>F8</source>
        <translation>F8</translation>
    </message>
    <message>
        <source>F9</source>
        <translation>F9</translation>
    </message>
    <message>
        <source>F10</source>
        <translation>F10</translation>
    </message>
    <message>
        <source>F11</source>
        <translation>F11</translation>
    </message>
    <message>
        <source>F12</source>
        <translation>F12</translation>
    </message>
    <message>
        <source>Insertar</source>
        <translation>Insert</translation>
    </message>
    <message>
        <source>Suprimir</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Inicio</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Fin</source>
        <translation>End</translation>
    </message>
    <message>
        <source>Re Pág</source>
        <translation>Page Up</translation>
    </message>
    <message>
        <source>Av Pág</source>
        <translation>Page Down</translation>
    </message>
    <message>
        <source>0</source>
        <translation>0</translation>
    </message>
    <message>
        <source>1</source>
        <translation>1</translation>
    </message>
    <message>
        <source>2</source>
        <translation>2</translation>
    </message>
    <message>
        <source>3</source>
        <translation>3</translation>
    </message>
    <message>
        <source>4</source>
        <translation>4</translation>
    </message>
    <message>
        <source>5</source>
        <translation>5</translation>
    </message>
    <message>
        <source>6</source>
        <translation>6</translation>
    </message>
    <message>
        <source>7</source>
        <translation>7</translation>
    </message>
    <message>
        <source>8</source>
        <translation>8</translation>
    </message>
    <message>
        <source>9</source>
        <translation>9</translation>
    </message>
    <message>
        <source>A</source>
        <translation>A</translation>
    </message>
    <message>
        <source>B</source>
        <translation>B</translation>
    </message>
    <message>
        <source>C</source>
        <translation>C</translation>
    </message>
    <message>
        <source>D</source>
        <translation>D</translation>
    </message>
    <message>
        <source>E</source>
        <translation>E</translation>
    </message>
    <message>
        <source>F</source>
        <translation>F</translation>
    </message>
    <message>
        <source>G</source>
        <translation>G</translation>
    </message>
    <message>
        <source>H</source>
        <translation>H</translation>
    </message>
    <message>
        <source>I</source>
        <translation>I</translation>
    </message>
    <message>
        <source>J</source>
        <translation>J</translation>
    </message>
    <message>
        <source>K</source>
        <translation>K</translation>
    </message>
    <message>
        <source>L</source>
        <translation>L</translation>
    </message>
    <message>
        <source>M</source>
        <translation>M</translation>
    </message>
    <message>
        <source>N</source>
        <translation>N</translation>
    </message>
    <message>
        <source>O</source>
        <translation>O</translation>
    </message>
    <message>
        <source>P</source>
        <translation>P</translation>
    </message>
    <message>
        <source>Q</source>
        <translation>Q</translation>
    </message>
    <message>
        <source>R</source>
        <translation>R</translation>
    </message>
    <message>
        <source>S</source>
        <translation>S</translation>
    </message>
    <message>
        <source>T</source>
        <translation>T</translation>
    </message>
    <message>
        <source>U</source>
        <translation>U</translation>
    </message>
    <message>
        <source>V</source>
        <translation>V</translation>
    </message>
    <message>
        <source>W</source>
        <translation>W</translation>
    </message>
    <message>
        <source>X</source>
        <translation>X</translation>
    </message>
    <message>
        <source>Y</source>
        <translation>Y</translation>
    </message>
    <message>
        <source>Z</source>
        <translation>Z</translation>
    </message>
</context>
<context>
    <name>MapGenericTextElideModes</name>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
    <message>
        <source>Centro</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
</context>
<context>
    <name>MapGenericTiposDeMenupopup</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Por defecto</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Personalizado</source>
        <translation>自定义</translation>
    </message>
    <message>
        <source>Por defecto extendido</source>
        <translation>扩展默认</translation>
    </message>
</context>
<context>
    <name>MapGruposInstrucciones</name>
    <message>
        <source>Base de datos</source>
        <translation>数据库</translation>
    </message>
    <message>
        <source>API</source>
        <translation>API</translation>
    </message>
    <message>
        <source>Bases de datos externas</source>
        <translation>外部数据库</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Cestas</source>
        <translation>收集篮</translation>
    </message>
    <message>
        <source>Fichas</source>
        <translation>记录</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Listas</source>
        <translation>列表</translation>
    </message>
    <message>
        <source>Fichas seleccionadas</source>
        <translation>所选记录</translation>
    </message>
    <message>
        <source>Tablas</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Tubos</source>
        <translation>管道</translation>
    </message>
    <message>
        <source>Comunicación</source>
        <translation>通信</translation>
    </message>
    <message>
        <source>Internet</source>
        <translation>互联网</translation>
    </message>
    <message>
        <source>Protocolo TCP</source>
        <translation>TCP 协议</translation>
    </message>
    <message>
        <source>Puerto serie</source>
        <translation>串口</translation>
    </message>
    <message>
        <source>SDX</source>
        <translation>SDX</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>界面</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>对象</translation>
    </message>
    <message>
        <source>Vistas de datos</source>
        <translation>数据视图</translation>
    </message>
    <message>
        <source>Controles</source>
        <translation>控件</translation>
    </message>
    <message>
        <source>Procesos</source>
        <translation>过程</translation>
    </message>
    <message>
        <source>Diálogos</source>
        <translation>对话框</translation>
    </message>
    <message>
        <source>Localizadores</source>
        <translation>定位器</translation>
    </message>
    <message>
        <source>Básicos</source>
        <translation>基本</translation>
    </message>
    <message>
        <source>Controles de flujo</source>
        <translation>流程控制</translation>
    </message>
    <message>
        <source>Salida/Retornos</source>
        <translation>输出/返回</translation>
    </message>
    <message>
        <source>Scripts</source>
        <translation>脚本</translation>
    </message>
    <message>
        <source>Transacciones</source>
        <translation>事务</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>Ejecución</source>
        <translation>执行</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>系统</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>设置</translation>
    </message>
    <message>
        <source>Ficheros</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Directorios</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>Comandos</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>待定</translation>
    </message>
    <message>
        <source>Ventana principal</source>
        <translation>主窗口</translation>
    </message>
    <message>
        <source>Debug</source>
        <translation>调试</translation>
    </message>
</context>
<context>
    <name>MapIndiceTipos</name>
    <message>
        <source>Clave única</source>
        <translation>唯一键</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>单词</translation>
    </message>
    <message>
        <source>Múltiples claves</source>
        <translation>多个键</translation>
    </message>
    <message>
        <source>Acepta repetidas</source>
        <translation>允许重复</translation>
    </message>
    <message>
        <source>Trozos de palabras</source>
        <translation>单词片段</translation>
    </message>
</context>
<context>
    <name>MapInfoInforme</name>
    <message>
        <source>Por defecto</source>
        <translation>默认</translation>
    </message>
</context>
<context>
    <name>MapInformeMargenes</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Por defecto</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Fijo</source>
        <translation>固定</translation>
    </message>
</context>
<context>
    <name>MapInformeModosPrintPreview</name>
    <message>
        <source>Una página</source>
        <translation>单页</translation>
    </message>
    <message>
        <source>Dos páginas</source>
        <translation>双页</translation>
    </message>
    <message>
        <source>Todas las páginas</source>
        <translation>所有页</translation>
    </message>
</context>
<context>
    <name>MapInformeOrientaciones</name>
    <message>
        <source>Vertical</source>
        <translation>纵向</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>横向</translation>
    </message>
</context>
<context>
    <name>MapInformePaperSizes</name>
    <message>
        <source>A0</source>
        <translation>A0</translation>
    </message>
    <message>
        <source>A1</source>
        <translation>A1</translation>
    </message>
    <message>
        <source>A2</source>
        <translation>A2</translation>
    </message>
    <message>
        <source>A3</source>
        <translation>A3</translation>
    </message>
    <message>
        <source>A4</source>
        <translation>A4</translation>
    </message>
    <message>
        <source>A5</source>
        <translation>A5</translation>
    </message>
    <message>
        <source>A6</source>
        <translation>A6</translation>
    </message>
    <message>
        <source>A7</source>
        <translation>A7</translation>
    </message>
    <message>
        <source>A8</source>
        <translation>A8</translation>
    </message>
    <message>
        <source>A9</source>
        <translation>A9</translation>
    </message>
    <message>
        <source>B0</source>
        <translation>B0</translation>
    </message>
    <message>
        <source>B1</source>
        <translation>B1</translation>
    </message>
    <message>
        <source>B10</source>
        <translation>B10</translation>
    </message>
    <message>
        <source>B2</source>
        <translation>B2</translation>
    </message>
    <message>
        <source>B3</source>
        <translation>B3</translation>
    </message>
    <message>
        <source>B4</source>
        <translation>B4</translation>
    </message>
    <message>
        <source>B5</source>
        <translation>B5</translation>
    </message>
    <message>
        <source>B6</source>
        <translation>B6</translation>
    </message>
    <message>
        <source>B7</source>
        <translation>B7</translation>
    </message>
    <message>
        <source>B8</source>
        <translation>B8</translation>
    </message>
    <message>
        <source>B9</source>
        <translation>B9</translation>
    </message>
    <message>
        <source>C5E</source>
        <translation>C5E</translation>
    </message>
    <message>
        <source>Comm10E</source>
        <translation>Comm10E</translation>
    </message>
    <message>
        <source>DLE</source>
        <translation>DLE</translation>
    </message>
    <message>
        <source>Executive</source>
        <translation>Executive</translation>
    </message>
    <message>
        <source>Folio</source>
        <translation>Folio</translation>
    </message>
    <message>
        <source>Ledger</source>
        <translation>Ledger</translation>
    </message>
    <message>
        <source>Legal</source>
        <translation>Legal</translation>
    </message>
    <message>
        <source>Letter</source>
        <translation>Letter</translation>
    </message>
    <message>
        <source>Tabloid</source>
        <translation>Tabloid</translation>
    </message>
</context>
<context>
    <name>MapInformeResoluciones</name>
    <message>
        <source>Alta</source>
        <translation>高</translation>
    </message>
    <message>
        <source>Pantalla</source>
        <translation>屏幕</translation>
    </message>
</context>
<context>
    <name>MapInformeSalidas</name>
    <message>
        <source>Cuadro de selección de impresora</source>
        <translation>打印机选择对话框</translation>
    </message>
    <message>
        <source>Impresora por defecto</source>
        <translation>默认打印机</translation>
    </message>
    <message>
        <source>Impresora lógica</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Presentación preliminar</source>
        <translation>打印预览</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
</context>
<context>
    <name>MapInformeZoomsPrintPreview</name>
    <message>
        <source>Página completa</source>
        <translation>整页</translation>
    </message>
    <message>
        <source>Ancho de página</source>
        <translation>页宽</translation>
    </message>
</context>
<context>
    <name>MapInsertarEn</name>
    <message>
        <source>.Por defecto</source>
        <translation>.默认</translation>
    </message>
</context>
<context>
    <name>MapInstruccionDockFeatures</name>
    <message>
        <source>Cerrable</source>
        <translation>可关闭</translation>
    </message>
    <message>
        <source>Movible</source>
        <translation>可移动</translation>
    </message>
    <message>
        <source>Flotable</source>
        <translation>可浮动</translation>
    </message>
    <message>
        <source>Barra de título vertical</source>
        <translation>垂直标题栏</translation>
    </message>
</context>
<context>
    <name>MapInstruccionFichasProcesar</name>
    <message>
        <source>Todas</source>
        <translation>全部</translation>
    </message>
    <message>
        <source>Seleccionadas</source>
        <translation>所选</translation>
    </message>
</context>
<context>
    <name>MapInstruccionIconos</name>
    <message>
        <source>Información</source>
        <translation>信息</translation>
    </message>
    <message>
        <source>Exclamación</source>
        <translation>警告</translation>
    </message>
    <message>
        <source>Stop</source>
        <translation>停止</translation>
    </message>
</context>
<context>
    <name>MapInstruccionModosAperturaFichero</name>
    <message>
        <source>Solo lectura</source>
        <translation>只读</translation>
    </message>
    <message>
        <source>Lectura/escritura</source>
        <translation>读/写</translation>
    </message>
    <message>
        <source>Lectura/escritura (Crea o limpia)</source>
        <translation>读/写（创建或清空）</translation>
    </message>
    <message>
        <source>Lectura/escritura (Crea o agrega)</source>
        <translation>读/写（创建或追加）</translation>
    </message>
</context>
<context>
    <name>MapInstruccionModosEjecucion</name>
    <message>
        <source>1º plano: Local (síncrono)</source>
        <translation>前台：本地（同步）</translation>
    </message>
    <message>
        <source>2º plano: Local multitarea (asíncrono)</source>
        <translation>后台：本地多任务（异步）</translation>
    </message>
    <message>
        <source>3º plano: Servidor (síncrono)</source>
        <translation>服务器（同步）</translation>
    </message>
    <message>
        <source>4º plano: Servidor (asíncrono)</source>
        <translation>服务器（异步）</translation>
    </message>
    <message>
        <source>3º plano: Búsqueda servidor (síncrono)</source>
        <translation>服务器查找（同步）</translation>
    </message>
</context>
<context>
    <name>MapInstruccionModosLanzarAplicacion</name>
    <message>
        <source>Esperar</source>
        <translation>等待</translation>
    </message>
    <message>
        <source>No esperar</source>
        <translation>不等待</translation>
    </message>
</context>
<context>
    <name>MapInstruccionOrdenBytes</name>
    <message>
        <source>BigEndian</source>
        <translation>BigEndian</translation>
    </message>
    <message>
        <source>LittleEndian</source>
        <translation>LittleEndian</translation>
    </message>
</context>
<context>
    <name>MapInstruccionOrdenes</name>
    <message>
        <source>Ascendente</source>
        <translation>升序</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>降序</translation>
    </message>
</context>
<context>
    <name>MapInstruccionOrigenes</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
</context>
<context>
    <name>MapInstruccionParametros</name>
    <message>
        <source>Fórmula de dato</source>
        <translation>数据公式</translation>
    </message>
    <message>
        <source>Fórmula de texto</source>
        <translation>文本公式</translation>
    </message>
    <message>
        <source>Fórmula de mensaje</source>
        <translation>消息公式</translation>
    </message>
    <message>
        <source>Fórmula de título opcional</source>
        <translation>标题公式</translation>
    </message>
    <message>
        <source>Fórmula de descripción</source>
        <translation>描述公式</translation>
    </message>
    <message>
        <source>Fórmula de cadena</source>
        <translation>字符串公式</translation>
    </message>
    <message>
        <source>Fórmula de condición</source>
        <translation>条件公式</translation>
    </message>
    <message>
        <source>Fórmula de valor inicial</source>
        <translation>初始值公式</translation>
    </message>
    <message>
        <source>Fórmula de valor de incremento</source>
        <translation>增量公式</translation>
    </message>
    <message>
        <source>Fórmula de tamaño</source>
        <translation>大小公式</translation>
    </message>
    <message>
        <source>Fórmula de filtro</source>
        <translation>筛选公式</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
    <message>
        <source>Fórmula de número de campo</source>
        <translation>字段编号公式</translation>
    </message>
    <message>
        <source>Fórmula de resolución</source>
        <translation>解析公式</translation>
    </message>
    <message>
        <source>Fórmula de porcentaje que realiza del proceso</source>
        <translation>过程完成百分比公式</translation>
    </message>
    <message>
        <source>Fórmula de tiempo de espera en segundos</source>
        <translation>等待时间公式（秒）</translation>
    </message>
    <message>
        <source>Fórmula de tiempo de espera en milisegundos</source>
        <translation>等待时间公式（毫秒）</translation>
    </message>
    <message>
        <source>Fórmula de fecha</source>
        <translation>日期公式</translation>
    </message>
    <message>
        <source>Fórmula de hora</source>
        <translation>时间公式</translation>
    </message>
    <message>
        <source>Fórmula de senda</source>
        <translation>路径公式</translation>
    </message>
    <message>
        <source>Fórmula de senda de origen</source>
        <translation>源路径公式</translation>
    </message>
    <message>
        <source>Fórmula de senda de destino</source>
        <translation>目标路径公式</translation>
    </message>
    <message>
        <source>Fórmula de senda LUMO</source>
        <translation>LUMO 路径公式</translation>
    </message>
    <message>
        <source>Fórmula de senda LUMO de origen</source>
        <translation>源 LUMO 路径公式</translation>
    </message>
    <message>
        <source>Fórmula de senda LUMO de destino</source>
        <translation>目标 LUMO 路径公式</translation>
    </message>
    <message>
        <source>Fórmula de filtro de archivos</source>
        <translation>文件筛选公式</translation>
    </message>
    <message>
        <source>Fórmula de URL</source>
        <translation>网址公式</translation>
    </message>
    <message>
        <source>Fórmula del servidor (dominio_ip:puerto, puerto opcional)</source>
        <translation>服务器公式（域名_IP:端口，端口可选）</translation>
    </message>
    <message>
        <source>Fórmula de puerto</source>
        <translation>端口公式</translation>
    </message>
    <message>
        <source>Fórmula de usuario</source>
        <translation>用户公式</translation>
    </message>
    <message>
        <source>Fórmula de contraseña</source>
        <translation>密码公式</translation>
    </message>
    <message>
        <source>Fórmula de nombre de origen de datos (DSN) o cadena de conexión para ODBC, o nombre de la base de datos</source>
        <translation>ODBC 数据源名称 (DSN) 或连接字符串，或数据库名称的公式</translation>
    </message>
    <message>
        <source>Fórmula de opciones de conexión</source>
        <translation>连接选项公式</translation>
    </message>
    <message>
        <source>Fórmula de comando SQL</source>
        <translation>SQL 命令公式</translation>
    </message>
    <message>
        <source>Fórmula de condición para activar el modo solo avanzar para las filas obtenidas</source>
        <translation>结果行仅向前模式的条件公式</translation>
    </message>
    <message>
        <source>Fórmula de nombre de la columna</source>
        <translation>列名公式</translation>
    </message>
    <message>
        <source>Fórmula de número de columna</source>
        <translation>列号公式</translation>
    </message>
    <message>
        <source>Fórmula de clave raíz</source>
        <translation>根键公式</translation>
    </message>
    <message>
        <source>Fórmula de senda de sección</source>
        <translation>节路径公式</translation>
    </message>
    <message>
        <source>Fórmula de entrada</source>
        <translation>条目公式</translation>
    </message>
    <message>
        <source>Fórmula de número de bytes</source>
        <translation>字节数公式</translation>
    </message>
    <message>
        <source>Fórmula de carácter marca</source>
        <translation>标记字符公式</translation>
    </message>
    <message>
        <source>Fórmula valor del byte (0 a 255)</source>
        <translation>字节值公式（0 至 255）</translation>
    </message>
    <message>
        <source>Fórmula valor del entero 16 bits (0 a 65535)</source>
        <translation>16 位整数值公式（0 至 65535）</translation>
    </message>
    <message>
        <source>Fórmula valor del entero 32 bits (0 a 4294967295)</source>
        <translation>32 位整数值公式（0 至 4294967295）</translation>
    </message>
    <message>
        <source>Fórmula valor del entero 64 bits (0 a 18446744073709551615)</source>
        <translation>64 位整数值公式（0 至 18446744073709551615）</translation>
    </message>
    <message>
        <source>Fórmula de comando</source>
        <translation>命令公式</translation>
    </message>
    <message>
        <source>Fórmula de parámetros</source>
        <translation>参数公式</translation>
    </message>
    <message>
        <source>Fórmula nombre de la propiedad</source>
        <translation>属性名称公式</translation>
    </message>
    <message>
        <source>Fórmula valor de la propiedad</source>
        <translation>属性值公式</translation>
    </message>
    <message>
        <source>Fórmula texto del script</source>
        <translation>脚本文本公式</translation>
    </message>
    <message>
        <source>Fórmula valor de retorno de la aplicación</source>
        <translation>应用返回值公式</translation>
    </message>
    <message>
        <source>Fórmula de expresión regular</source>
        <translation>正则表达式公式</translation>
    </message>
    <message>
        <source>Fórmula de hoja de estilo CSS</source>
        <translation>CSS 样式表公式</translation>
    </message>
    <message>
        <source>Fórmula de definición del informe</source>
        <translation>报表定义公式</translation>
    </message>
    <message>
        <source>Fórmula de plantilla</source>
        <translation>模板公式</translation>
    </message>
    <message>
        <source>Fórmula de condición para usar la impresora por defecto</source>
        <translation>使用默认打印机的条件公式</translation>
    </message>
    <message>
        <source>Fórmula de parámetros (id1:valor1|id2:valor2...)</source>
        <translation>参数公式 (id1:值1|id2:值2...)</translation>
    </message>
    <message>
        <source>Identificador de variable local</source>
        <translation>局部变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local array</source>
        <translation>局部数组变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica para bucle</source>
        <translation>循环用局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local de retorno</source>
        <translation>返回用局部变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno de ok</source>
        <translation>返回成功与否的局部布尔变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno</source>
        <translation>返回用局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno</source>
        <translation>返回用局部文本变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local fecha de retorno</source>
        <translation>返回用局部日期变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local hora de retorno</source>
        <translation>返回用局部时间变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno de carácter</source>
        <translation>返回字符的局部文本变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno de senda en curso</source>
        <translation>返回当前路径的局部文本变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de retorno de carpeta en curso</source>
        <translation>返回当前文件夹的局部文本变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno que indica si es directorio</source>
        <translation>返回是否为目录的局部布尔变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno que indica si es solo lectura</source>
        <translation>返回是否只读的局部布尔变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno que indica si ha actualizado</source>
        <translation>返回是否已更新的局部布尔变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de tamaño en bytes</source>
        <translation>返回字节大小的局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de número de filas afectadas</source>
        <translation>返回受影响行数的局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local array de puertos</source>
        <translation>端口局部数组变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de porcentaje de memoria ocupado</source>
        <translation>返回内存占用百分比的局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de bytes de memoria total</source>
        <translation>返回内存总字节数的局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de bytes de memoria libre</source>
        <translation>返回可用内存字节数的局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de ratio</source>
        <translation>返回比率的局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de ancho</source>
        <translation>宽度局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local numérica de retorno de alto</source>
        <translation>返回高度的局部数字变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local de retorno del script</source>
        <translation>脚本返回用局部变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local booleana de retorno de ok del script</source>
        <translation>返回脚本是否成功的局部布尔变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local alfabética de error del script</source>
        <translation>脚本错误局部文本变量标识符</translation>
    </message>
    <message>
        <source>Identificador de tabla</source>
        <translation>表标识符</translation>
    </message>
    <message>
        <source>Identificador de variable global</source>
        <translation>全局变量标识符</translation>
    </message>
    <message>
        <source>Identificador de proceso</source>
        <translation>过程标识符</translation>
    </message>
    <message>
        <source>Identificador de cola</source>
        <translation>队列标识符</translation>
    </message>
    <message>
        <source>Identificador de cesta</source>
        <translation>收集篮标识符</translation>
    </message>
    <message>
        <source>Identificador de índice complejo</source>
        <translation>复合索引标识符</translation>
    </message>
    <message>
        <source>Identificador de protocolo TCP</source>
        <translation>TCP 协议标识符</translation>
    </message>
    <message>
        <source>Identificador de dispositivo serie</source>
        <translation>串行设备标识符</translation>
    </message>
    <message>
        <source>Identificador de rejilla</source>
        <translation>表格标识符</translation>
    </message>
    <message>
        <source>Identificador de formulario</source>
        <translation>表单标识符</translation>
    </message>
    <message>
        <source>Identificador de impresora lógica</source>
        <translation>逻辑打印机标识符</translation>
    </message>
    <message>
        <source>Identificador de informe</source>
        <translation>报表标识符</translation>
    </message>
    <message>
        <source>Identificador de búsqueda</source>
        <translation>查找标识符</translation>
    </message>
    <message>
        <source>Identificador de localizador</source>
        <translation>定位器标识符</translation>
    </message>
    <message>
        <source>Identificador de acción</source>
        <translation>操作标识符</translation>
    </message>
    <message>
        <source>Identificador de tubo de lista</source>
        <translation>列表管道标识符</translation>
    </message>
    <message>
        <source>Identificador de tubo de ficha</source>
        <translation>记录管道标识符</translation>
    </message>
    <message>
        <source>Identificador de objeto</source>
        <translation>对象标识符</translation>
    </message>
    <message>
        <source>Identificador de campo</source>
        <translation>字段标识符</translation>
    </message>
    <message>
        <source>Identificador de campo de la tabla seleccionada</source>
        <translation>所选表的字段标识符</translation>
    </message>
    <message>
        <source>Identificador de campo puntero</source>
        <translation>指针字段标识符</translation>
    </message>
    <message>
        <source>Identificador de índice</source>
        <translation>索引标识符</translation>
    </message>
    <message>
        <source>Identificador de enlace plural</source>
        <translation>明细链接标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local del objeto</source>
        <translation>对象局部变量标识符</translation>
    </message>
    <message>
        <source>Identificador de variable local de la vista de datos</source>
        <translation>数据视图局部变量标识符</translation>
    </message>
    <message>
        <source>Identificador de control contenedor de formularios</source>
        <translation>表单容器控件标识符</translation>
    </message>
    <message>
        <source>Identificador de subcontrol</source>
        <translation>子控件标识符</translation>
    </message>
    <message>
        <source>Identificador de manejador de evento</source>
        <translation>事件处理器标识符</translation>
    </message>
    <message>
        <source>Identificador de dock</source>
        <translation>停靠面板标识符</translation>
    </message>
    <message>
        <source>Manejador de base de datos externa</source>
        <translation>外部数据库句柄</translation>
    </message>
    <message>
        <source>Manejador de ficha</source>
        <translation>记录句柄</translation>
    </message>
    <message>
        <source>Manejador de fichero</source>
        <translation>文件句柄</translation>
    </message>
    <message>
        <source>Manejador de objeto</source>
        <translation>对象句柄</translation>
    </message>
    <message>
        <source>Manejador de interprete</source>
        <translation>解释器句柄</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>Tipo de dato</source>
        <translation>数据类型</translation>
    </message>
    <message>
        <source>Orden</source>
        <translation>顺序</translation>
    </message>
    <message>
        <source>Modo de apertura</source>
        <translation>打开方式</translation>
    </message>
    <message>
        <source>Senda completa</source>
        <translation>完整路径</translation>
    </message>
    <message>
        <source>Recursivo</source>
        <translation>递归</translation>
    </message>
    <message>
        <source>Orden de bytes</source>
        <translation>字节顺序</translation>
    </message>
    <message>
        <source>Modo de ejecución</source>
        <translation>执行方式</translation>
    </message>
    <message>
        <source>Modo de lanzar aplicación</source>
        <translation>启动应用的方式</translation>
    </message>
    <message>
        <source>Tipo de carpetas</source>
        <translation>文件夹类型</translation>
    </message>
    <message>
        <source>Fichas a procesar</source>
        <translation>要处理的记录</translation>
    </message>
    <message>
        <source>Modo de cálculo</source>
        <translation>计算方式</translation>
    </message>
    <message>
        <source>Origen de la definición</source>
        <translation>定义来源</translation>
    </message>
    <message>
        <source>Origen de la plantilla</source>
        <translation>模板来源</translation>
    </message>
    <message>
        <source>Tipo de fichero</source>
        <translation>文件类型</translation>
    </message>
    <message>
        <source>Características del dock</source>
        <translation>停靠面板特性</translation>
    </message>
    <message>
        <source>Campo de resolución</source>
        <translation>解析字段</translation>
    </message>
    <message>
        <source>Fórmulas de los parámetros</source>
        <translation>参数公式</translation>
    </message>
    <message>
        <source>Driver de base de datos externa</source>
        <translation>外部数据库驱动</translation>
    </message>
    <message>
        <source>Codificación</source>
        <translation>编码</translation>
    </message>
    <message>
        <source>Nombre de paleta</source>
        <translation>调色板名称</translation>
    </message>
    <message>
        <source>Nombre de fuente</source>
        <translation>字体名称</translation>
    </message>
    <message>
        <source>Comentario</source>
        <translation>注释</translation>
    </message>
    <message>
        <source>Sin uso</source>
        <translation>未使用</translation>
    </message>
    <message>
        <source>Identificador de control</source>
        <translation>控件标识符</translation>
    </message>
    <message>
        <source>Path scrip file</source>
        <translation>脚本文件路径</translation>
    </message>
    <message>
        <source>Fórmula de posición (desde 0)</source>
        <translation>位置公式(从 0 开始)</translation>
    </message>
    <message>
        <source>Fórmula de posición en la lista (desde 1)</source>
        <translation>列表中位置的公式(从 1 开始)</translation>
    </message>
</context>
<context>
    <name>MapInstruccionRecursivo</name>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>是</translation>
    </message>
</context>
<context>
    <name>MapInstruccionSendaCompleta</name>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>是</translation>
    </message>
</context>
<context>
    <name>MapInstruccionTiposCarpetas</name>
    <message>
        <source>Normales</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Datos Instancias</source>
        <translation>实例数据</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>全部</translation>
    </message>
</context>
<context>
    <name>MapInstruccionTiposDato</name>
    <message>
        <source>Número</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>时间</translation>
    </message>
</context>
<context>
    <name>MapInstruccionTiposFichero</name>
    <message>
        <source>PDF</source>
        <translation>PDF</translation>
    </message>
    <message>
        <source>SVG</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>图像</translation>
    </message>
    <message>
        <source>HTML</source>
        <translation>HTML</translation>
    </message>
</context>
<context>
    <name>MapInstrucciones</name>
    <message>
        <source>Libre</source>
        <translation>空行</translation>
    </message>
    <message>
        <source>APIKOR: Get nombre de campo por identificador (Obsoleto)</source>
        <translation>APIKOR：按标识符获取字段名（已废弃）</translation>
    </message>
    <message>
        <source>APIKOR: Get nombre de campo por numero (Obsoleto)</source>
        <translation>APIKOR：按编号获取字段名（已废弃）</translation>
    </message>
    <message>
        <source>APIKOR: Get campo por numero (Obsoleto)</source>
        <translation>APIKOR：按编号获取字段（已废弃）</translation>
    </message>
    <message>
        <source>APIKOR: Get numero de campo por identificador (Obsoleto)</source>
        <translation>APIKOR：按标识符获取字段编号（已废弃）</translation>
    </message>
    <message>
        <source>APIKOR: Get número de campos (Obsoleto)</source>
        <translation>APIKOR：获取字段数（已废弃）</translation>
    </message>
    <message>
        <source>APIKOR: Modificar campo por numero (Obsoleto)</source>
        <translation>APIKOR：按编号修改字段（已废弃）</translation>
    </message>
    <message>
        <source>Array: Set</source>
        <translation>数组：设置</translation>
    </message>
    <message>
        <source>Array: Insertar ítem</source>
        <translation>数组：插入项</translation>
    </message>
    <message>
        <source>Array: Ordenar</source>
        <translation>数组：排序</translation>
    </message>
    <message>
        <source>Array: Eliminar ítem</source>
        <translation>数组：删除项</translation>
    </message>
    <message>
        <source>Array: Eliminar todos</source>
        <translation>数组：全部删除</translation>
    </message>
    <message>
        <source>Array: Get tamaño</source>
        <translation>数组：获取大小</translation>
    </message>
    <message>
        <source>BD: Conectar</source>
        <translation>数据库：连接</translation>
    </message>
    <message>
        <source>BD: Finalizar recorrer lista sin procesar más filas</source>
        <translation>数据库：结束循环，不再处理其余行</translation>
    </message>
    <message>
        <source>BD: Get dato de columna por nombre</source>
        <translation>数据库：按名称获取列值</translation>
    </message>
    <message>
        <source>BD: Get dato de columna por número</source>
        <translation>数据库：按编号获取列值</translation>
    </message>
    <message>
        <source>BD: Get nombre de columna por número</source>
        <translation>数据库：按编号获取列名</translation>
    </message>
    <message>
        <source>BD: Get número de columnas</source>
        <translation>数据库：获取列数</translation>
    </message>
    <message>
        <source>BD: Recorrer lista</source>
        <translation>数据库：遍历结果</translation>
    </message>
    <message>
        <source>BD: Crear manejador</source>
        <translation>数据库：创建句柄</translation>
    </message>
    <message>
        <source>BD: SQL</source>
        <translation>数据库：SQL</translation>
    </message>
    <message>
        <source>For</source>
        <translation>For</translation>
    </message>
    <message>
        <source>Rem</source>
        <translation>Rem</translation>
    </message>
    <message>
        <source>If</source>
        <translation>If</translation>
    </message>
    <message>
        <source>Else</source>
        <translation>Else</translation>
    </message>
    <message>
        <source>Else if</source>
        <translation>Else if</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>消息</translation>
    </message>
    <message>
        <source>Modificar variable global</source>
        <translation>修改全局变量</translation>
    </message>
    <message>
        <source>Pedir dato</source>
        <translation>请求输入数据</translation>
    </message>
    <message>
        <source>Recorrer buffer</source>
        <translation>遍历缓冲区</translation>
    </message>
    <message>
        <source>Set</source>
        <translation>Set</translation>
    </message>
    <message>
        <source>Regenerar índices de todas las tablas</source>
        <translation>重建所有表的索引</translation>
    </message>
    <message>
        <source>Regenerar area de datos de la tabla</source>
        <translation>重建表的数据区</translation>
    </message>
    <message>
        <source>Regenerar índices de la tabla</source>
        <translation>重建表的索引</translation>
    </message>
    <message>
        <source>Cesta: Agregar ficha a la cesta</source>
        <translation>收集篮：添加记录</translation>
    </message>
    <message>
        <source>Cesta: Agregar lista a la cesta</source>
        <translation>收集篮：添加列表</translation>
    </message>
    <message>
        <source>Cesta: Crear cesta local</source>
        <translation>收集篮：创建本地收集篮</translation>
    </message>
    <message>
        <source>Cesta: ¿Está la ficha en la cesta?</source>
        <translation>收集篮：记录在收集篮中吗？</translation>
    </message>
    <message>
        <source>Cesta: Limpiar</source>
        <translation>收集篮：清空</translation>
    </message>
    <message>
        <source>Cesta: Procesar</source>
        <translation>收集篮：处理</translation>
    </message>
    <message>
        <source>Cesta: Quitar ficha de la cesta</source>
        <translation>收集篮：移除记录</translation>
    </message>
    <message>
        <source>Cesta: Quitar lista de la cesta</source>
        <translation>收集篮：移除列表</translation>
    </message>
    <message>
        <source>Cesta: Cruzar lista de la cesta</source>
        <translation>收集篮：与列表交叉</translation>
    </message>
    <message>
        <source>Configuración del sistema: Eliminar entrada</source>
        <translation>系统设置：删除条目</translation>
    </message>
    <message>
        <source>Configuración del sistema: Leer número entero</source>
        <translation>系统设置：读取整数</translation>
    </message>
    <message>
        <source>Configuración del sistema: Leer cadena de texto</source>
        <translation>系统设置：读取文本</translation>
    </message>
    <message>
        <source>Configuración del sistema: Escribir número entero</source>
        <translation>系统设置：写入整数</translation>
    </message>
    <message>
        <source>Configuración del sistema: Escribir cadena de texto</source>
        <translation>系统设置：写入文本</translation>
    </message>
    <message>
        <source>Pendiente 49</source>
        <translation>待定 49</translation>
    </message>
    <message>
        <source>Pendiente 50</source>
        <translation>待定 50</translation>
    </message>
    <message>
        <source>Pendiente 51</source>
        <translation>待定 51</translation>
    </message>
    <message>
        <source>Pendiente 52</source>
        <translation>待定 52</translation>
    </message>
    <message>
        <source>Pendiente 53</source>
        <translation>待定 53</translation>
    </message>
    <message>
        <source>Pendiente 54</source>
        <translation>待定 54</translation>
    </message>
    <message>
        <source>Pendiente 55</source>
        <translation>待定 55</translation>
    </message>
    <message>
        <source>Pendiente 56</source>
        <translation>待定 56</translation>
    </message>
    <message>
        <source>Pendiente 57</source>
        <translation>待定 57</translation>
    </message>
    <message>
        <source>Pendiente 58</source>
        <translation>待定 58</translation>
    </message>
    <message>
        <source>Pendiente 59</source>
        <translation>待定 59</translation>
    </message>
    <message>
        <source>Pendiente 60</source>
        <translation>待定 60</translation>
    </message>
    <message>
        <source>Pendiente 61</source>
        <translation>待定 61</translation>
    </message>
    <message>
        <source>Pendiente 62</source>
        <translation>待定 62</translation>
    </message>
    <message>
        <source>Pendiente 63</source>
        <translation>待定 63</translation>
    </message>
    <message>
        <source>Pendiente 64</source>
        <translation>待定 64</translation>
    </message>
    <message>
        <source>Pendiente 65</source>
        <translation>待定 65</translation>
    </message>
    <message>
        <source>Pendiente 66</source>
        <translation>待定 66</translation>
    </message>
    <message>
        <source>Pendiente 67</source>
        <translation>待定 67</translation>
    </message>
    <message>
        <source>Pendiente 68</source>
        <translation>待定 68</translation>
    </message>
    <message>
        <source>Pendiente 69</source>
        <translation>待定 69</translation>
    </message>
    <message>
        <source>Pendiente 70</source>
        <translation>待定 70</translation>
    </message>
    <message>
        <source>Pendiente 71</source>
        <translation>待定 71</translation>
    </message>
    <message>
        <source>Pendiente 72</source>
        <translation>待定 72</translation>
    </message>
    <message>
        <source>Alta de ficha</source>
        <translation>新增记录</translation>
    </message>
    <message>
        <source>Alta de ficha de maestro con formulario</source>
        <translation>用表单新增主记录</translation>
    </message>
    <message>
        <source>Comprobar fórmula dinámica</source>
        <translation>检查动态公式</translation>
    </message>
    <message>
        <source>¿Ya existe en el índice?</source>
        <translation>索引中已存在吗？</translation>
    </message>
    <message>
        <source>¿Ya existe en alguno de sus índices de clave única?</source>
        <translation>其唯一键索引中已存在吗？</translation>
    </message>
    <message>
        <source>Exportar binario</source>
        <translation>导出二进制</translation>
    </message>
    <message>
        <source>Exportar dibujo</source>
        <translation>导出图片</translation>
    </message>
    <message>
        <source>Exportar texto</source>
        <translation>导出文本</translation>
    </message>
    <message>
        <source>Get campo</source>
        <translation>获取字段</translation>
    </message>
    <message>
        <source>¿Ha cambiado el campo?</source>
        <translation>字段已改变吗？</translation>
    </message>
    <message>
        <source>¿Ha cambiado la ficha?</source>
        <translation>记录已改变吗？</translation>
    </message>
    <message>
        <source>Importar binario</source>
        <translation>导入二进制</translation>
    </message>
    <message>
        <source>Importar dibujo</source>
        <translation>导入图片</translation>
    </message>
    <message>
        <source>Importar texto</source>
        <translation>导入文本</translation>
    </message>
    <message>
        <source>Leer ficha de maestro</source>
        <translation>读取主记录</translation>
    </message>
    <message>
        <source>Limpiar campo objeto</source>
        <translation>清空对象字段</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>修改字段</translation>
    </message>
    <message>
        <source>Modificar ficha de maestro</source>
        <translation>修改主记录</translation>
    </message>
    <message>
        <source>Pedir formulario</source>
        <translation>用表单请求输入</translation>
    </message>
    <message>
        <source>Crear copia de ficha en memoria</source>
        <translation>在内存中复制记录</translation>
    </message>
    <message>
        <source>Crear nueva ficha en memoria</source>
        <translation>在内存中新增记录</translation>
    </message>
    <message>
        <source>Procesar ficha en memoria</source>
        <translation>处理内存中的记录</translation>
    </message>
    <message>
        <source>Get atributos de dibujo</source>
        <translation>获取图片属性</translation>
    </message>
    <message>
        <source>Editor de dibujos</source>
        <translation>图片编辑器</translation>
    </message>
    <message>
        <source>Cambiar directorio por defecto</source>
        <translation>更改默认目录</translation>
    </message>
    <message>
        <source>Copiar fichero</source>
        <translation>复制文件</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>创建目录</translation>
    </message>
    <message>
        <source>Eliminar directorio</source>
        <translation>删除目录</translation>
    </message>
    <message>
        <source>Renombrar directorio</source>
        <translation>重命名目录</translation>
    </message>
    <message>
        <source>Eliminar fichero de disco</source>
        <translation>从磁盘删除文件</translation>
    </message>
    <message>
        <source>Renombrar o mover fichero</source>
        <translation>重命名或移动文件</translation>
    </message>
    <message>
        <source>¿Existe fichero?</source>
        <translation>文件存在吗？</translation>
    </message>
    <message>
        <source>Fichero: Abrir</source>
        <translation>文件：打开</translation>
    </message>
    <message>
        <source>Fichero: Grabar línea</source>
        <translation>文件：写入行</translation>
    </message>
    <message>
        <source>Fichero: Leer línea</source>
        <translation>文件：读取行</translation>
    </message>
    <message>
        <source>Get atributos del fichero</source>
        <translation>获取文件属性</translation>
    </message>
    <message>
        <source>Pendiente 109</source>
        <translation>待定 109</translation>
    </message>
    <message>
        <source>Pendiente 110</source>
        <translation>待定 110</translation>
    </message>
    <message>
        <source>Pendiente 111</source>
        <translation>待定 111</translation>
    </message>
    <message>
        <source>Pendiente 112</source>
        <translation>待定 112</translation>
    </message>
    <message>
        <source>Recorrer directorio</source>
        <translation>遍历目录</translation>
    </message>
    <message>
        <source>Ventana de selección de fichero</source>
        <translation>选择文件对话框</translation>
    </message>
    <message>
        <source>Ventana de selección de directorio</source>
        <translation>选择目录对话框</translation>
    </message>
    <message>
        <source>Get fichero de URL</source>
        <translation>从网址获取文件</translation>
    </message>
    <message>
        <source>Pendiente 117</source>
        <translation>待定 117</translation>
    </message>
    <message>
        <source>Pendiente 118</source>
        <translation>待定 118</translation>
    </message>
    <message>
        <source>Pendiente 119</source>
        <translation>待定 119</translation>
    </message>
    <message>
        <source>Cortar lista</source>
        <translation>截断列表</translation>
    </message>
    <message>
        <source>Filtrar lista</source>
        <translation>筛选列表</translation>
    </message>
    <message>
        <source>Invertir lista</source>
        <translation>反转列表</translation>
    </message>
    <message>
        <source>Multipartir lista</source>
        <translation>将列表拆分为多个</translation>
    </message>
    <message>
        <source>Ordenar lista</source>
        <translation>排序列表</translation>
    </message>
    <message>
        <source>Quitar ficha de la lista</source>
        <translation>从列表移除记录</translation>
    </message>
    <message>
        <source>Recorrer lista eliminando fichas</source>
        <translation>遍历列表并删除记录</translation>
    </message>
    <message>
        <source>Recorrer lista eliminando fichas sin desactualizar</source>
        <translation>遍历列表并删除记录，不撤回更新</translation>
    </message>
    <message>
        <source>Recorrer lista lectura/escritura</source>
        <translation>遍历列表（读/写）</translation>
    </message>
    <message>
        <source>Recorrer lista solo lectura</source>
        <translation>遍历列表（只读）</translation>
    </message>
    <message>
        <source>Imprimir informe</source>
        <translation>打印报表</translation>
    </message>
    <message>
        <source>Eliminar la ficha seleccionada</source>
        <translation>删除所选记录</translation>
    </message>
    <message>
        <source>Eliminar la ficha seleccionada sin desactualizar</source>
        <translation>删除所选记录，不撤回更新</translation>
    </message>
    <message>
        <source>Leer ficha seleccionada</source>
        <translation>读取所选记录</translation>
    </message>
    <message>
        <source>Modificar ficha seleccionada</source>
        <translation>修改所选记录</translation>
    </message>
    <message>
        <source>Modificar ficha seleccionada con formulario</source>
        <translation>用表单修改所选记录</translation>
    </message>
    <message>
        <source>Seleccionar ficha de la lista</source>
        <translation>选择列表中的记录</translation>
    </message>
    <message>
        <source>Seleccionar ficha por posición</source>
        <translation>按位置选择记录</translation>
    </message>
    <message>
        <source>Búsqueda</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Cargar lista</source>
        <translation>加载列表</translation>
    </message>
    <message>
        <source>Cargar maestros</source>
        <translation>加载主记录</translation>
    </message>
    <message>
        <source>Cargar plurales</source>
        <translation>加载明细</translation>
    </message>
    <message>
        <source>Localizador</source>
        <translation>定位器</translation>
    </message>
    <message>
        <source>Deshacer transacción</source>
        <translation>撤销事务</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>执行过程</translation>
    </message>
    <message>
        <source>Esperar</source>
        <translation>等待</translation>
    </message>
    <message>
        <source>Finalizar proceso</source>
        <translation>结束过程</translation>
    </message>
    <message>
        <source>Pendiente 147</source>
        <translation>待定 147</translation>
    </message>
    <message>
        <source>Pendiente 148</source>
        <translation>待定 148</translation>
    </message>
    <message>
        <source>Cambiar porcentaje realizado del proceso</source>
        <translation>更改过程完成百分比</translation>
    </message>
    <message>
        <source>Cambiar título de la transacción</source>
        <translation>更改事务标题</translation>
    </message>
    <message>
        <source>Forzar transacción</source>
        <translation>强制事务</translation>
    </message>
    <message>
        <source>Protocolo TCP: Ejecutar funcion cliente</source>
        <translation>TCP 协议：执行客户端函数</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar buffer</source>
        <translation>TCP 协议：发送缓冲区</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar fichero</source>
        <translation>TCP 协议：发送文件</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar línea</source>
        <translation>TCP 协议：发送行</translation>
    </message>
    <message>
        <source>Protocolo TCP: Iniciar servicio</source>
        <translation>TCP 协议：启动服务</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir buffer</source>
        <translation>TCP 协议：接收缓冲区</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir fichero</source>
        <translation>TCP 协议：接收文件</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir hasta caracter marca</source>
        <translation>TCP 协议：接收至标记字符</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir línea</source>
        <translation>TCP 协议：接收行</translation>
    </message>
    <message>
        <source>Protocolo TCP: ¿Esta iniciado el servicio?</source>
        <translation>TCP 协议：服务已启动吗？</translation>
    </message>
    <message>
        <source>Protocolo TCP: Terminar servicio</source>
        <translation>TCP 协议：终止服务</translation>
    </message>
    <message>
        <source>Pendiente 163</source>
        <translation>待定 163</translation>
    </message>
    <message>
        <source>Pendiente 164</source>
        <translation>待定 164</translation>
    </message>
    <message>
        <source>Pendiente 165</source>
        <translation>待定 165</translation>
    </message>
    <message>
        <source>Pendiente 166</source>
        <translation>待定 166</translation>
    </message>
    <message>
        <source>Añadir ficha a la salida</source>
        <translation>将记录添加到输出</translation>
    </message>
    <message>
        <source>Añadir lista a la salida</source>
        <translation>将列表添加到输出</translation>
    </message>
    <message>
        <source>Set dato de retorno</source>
        <translation>设置返回数据</translation>
    </message>
    <message>
        <source>Set retorno proceso = NO</source>
        <translation>设置过程返回 = 否</translation>
    </message>
    <message>
        <source>SDX: Conectar</source>
        <translation>SDX：连接</translation>
    </message>
    <message>
        <source>SDX: Actualizar fichero en local</source>
        <translation>SDX：更新本地文件</translation>
    </message>
    <message>
        <source>SDX: Eliminar fichero en el servidor</source>
        <translation>SDX：删除服务器上的文件</translation>
    </message>
    <message>
        <source>SDX: Subir fichero al servidor</source>
        <translation>SDX：上传文件到服务器</translation>
    </message>
    <message>
        <source>SDX: Descargar fichero a local</source>
        <translation>SDX：下载文件到本地</translation>
    </message>
    <message>
        <source>SDX: Renombrar o mover fichero en el servidor</source>
        <translation>SDX：重命名或移动服务器上的文件</translation>
    </message>
    <message>
        <source>SDX: Get atributos de fichero en el servidor</source>
        <translation>SDX：获取服务器上文件的属性</translation>
    </message>
    <message>
        <source>Pendiente 178</source>
        <translation>待定 178</translation>
    </message>
    <message>
        <source>Ejecutar comando del sistema</source>
        <translation>执行系统命令</translation>
    </message>
    <message>
        <source>Ejecutar documento</source>
        <translation>打开文档</translation>
    </message>
    <message>
        <source>Emitir sonido</source>
        <translation>发出提示音</translation>
    </message>
    <message>
        <source>Get estado de la memoria física del sistema</source>
        <translation>获取系统物理内存状态</translation>
    </message>
    <message>
        <source>Lanzar aplicación</source>
        <translation>启动应用</translation>
    </message>
    <message>
        <source>Reproducir sonido</source>
        <translation>播放声音</translation>
    </message>
    <message>
        <source>Set fecha y hora del sistema</source>
        <translation>设置系统日期和时间</translation>
    </message>
    <message>
        <source>Tubo de ficha</source>
        <translation>记录管道</translation>
    </message>
    <message>
        <source>Tubo de lista</source>
        <translation>列表管道</translation>
    </message>
    <message>
        <source>Tubo de lista inducido</source>
        <translation>派生列表管道</translation>
    </message>
    <message>
        <source>Script: Crear interprete (Obsoleto)</source>
        <translation>脚本：创建解释器（已废弃）</translation>
    </message>
    <message>
        <source>Script: Set property (Obsoleto)</source>
        <translation>脚本：设置属性（已废弃）</translation>
    </message>
    <message>
        <source>Script: Evaluar interprete (Obsoleto)</source>
        <translation>脚本：求值解释器（已废弃）</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar</source>
        <translation>界面：显示</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar</source>
        <translation>界面：隐藏</translation>
    </message>
    <message>
        <source>Interfaz: Habilitar</source>
        <translation>界面：启用</translation>
    </message>
    <message>
        <source>Interfaz: Deshabilitar</source>
        <translation>界面：禁用</translation>
    </message>
    <message>
        <source>Interfaz: Establecer foco</source>
        <translation>界面：设置焦点</translation>
    </message>
    <message>
        <source>Interfaz: Establecer paleta</source>
        <translation>界面：设置调色板</translation>
    </message>
    <message>
        <source>Interfaz: Establecer fuente</source>
        <translation>界面：设置字体</translation>
    </message>
    <message>
        <source>Interfaz: Quitar foco</source>
        <translation>界面：移除焦点</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está habilitado?</source>
        <translation>界面：已启用吗？</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está visible?</source>
        <translation>界面：可见吗？</translation>
    </message>
    <message>
        <source>Interfaz: ¿Tiene foco?</source>
        <translation>界面：有焦点吗？</translation>
    </message>
    <message>
        <source>Interfaz: Recalcular</source>
        <translation>界面：重新计算</translation>
    </message>
    <message>
        <source>Interfaz: Procesar</source>
        <translation>界面：处理</translation>
    </message>
    <message>
        <source>Interfaz: Aceptar</source>
        <translation>界面：接受</translation>
    </message>
    <message>
        <source>Interfaz: Cancelar</source>
        <translation>界面：取消</translation>
    </message>
    <message>
        <source>Interfaz: Activar subcontrol del contenedor de formularios</source>
        <translation>界面：激活表单容器的子控件</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está activo el subcontrol del contenedor de formularios?</source>
        <translation>界面：表单容器的子控件处于激活状态吗？</translation>
    </message>
    <message>
        <source>Crear manejador de objeto</source>
        <translation>创建对象句柄</translation>
    </message>
    <message>
        <source>Disparar objeto</source>
        <translation>触发对象</translation>
    </message>
    <message>
        <source>Get variable local de objeto</source>
        <translation>获取对象局部变量</translation>
    </message>
    <message>
        <source>Set variable local de objeto</source>
        <translation>设置对象局部变量</translation>
    </message>
    <message>
        <source>Añadir ficha al objeto</source>
        <translation>将记录添加到对象</translation>
    </message>
    <message>
        <source>Añadir lista al objeto</source>
        <translation>将列表添加到对象</translation>
    </message>
    <message>
        <source>Cesta: Enviar mensaje</source>
        <translation>收集篮：发送消息</translation>
    </message>
    <message>
        <source>Puerto serie: Configurar dispositivo</source>
        <translation>串口：配置设备</translation>
    </message>
    <message>
        <source>Puerto serie: Abrir</source>
        <translation>串口：打开</translation>
    </message>
    <message>
        <source>Puerto serie: Enviar</source>
        <translation>串口：发送</translation>
    </message>
    <message>
        <source>Puerto serie: Recibir</source>
        <translation>串口：接收</translation>
    </message>
    <message>
        <source>Puerto serie: Cerrar</source>
        <translation>串口：关闭</translation>
    </message>
    <message>
        <source>Interfaz: Establecer hoja de estilo CSS</source>
        <translation>界面：设置 CSS 样式表</translation>
    </message>
    <message>
        <source>Pregunta</source>
        <translation>询问</translation>
    </message>
    <message>
        <source>Interfaz: Formulario de alta</source>
        <translation>界面：新增表单</translation>
    </message>
    <message>
        <source>Interfaz: Formulario de baja</source>
        <translation>界面：删除表单</translation>
    </message>
    <message>
        <source>Interfaz: Formulario de modificación</source>
        <translation>界面：编辑表单</translation>
    </message>
    <message>
        <source>Añadir ficha a la lista</source>
        <translation>将记录添加到列表</translation>
    </message>
    <message>
        <source>Interfaz: Obtener la multi-selección</source>
        <translation>界面：获取多选</translation>
    </message>
    <message>
        <source>Interfaz: Limpiar la multi-selección</source>
        <translation>界面：清除多选</translation>
    </message>
    <message>
        <source>Interfaz: Añadir ficha a la multi-selección</source>
        <translation>界面：将记录加入多选</translation>
    </message>
    <message>
        <source>Interfaz: Quitar ficha de la multi-selección</source>
        <translation>界面：将记录移出多选</translation>
    </message>
    <message>
        <source>Protocolo TCP: Terminar todos los servicios</source>
        <translation>TCP 协议：终止所有服务</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar byte</source>
        <translation>TCP 协议：发送字节</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir byte</source>
        <translation>TCP 协议：接收字节</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar entero 16 bits</source>
        <translation>TCP 协议：发送 16 位整数</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir entero 16 bits</source>
        <translation>TCP 协议：接收 16 位整数</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar entero 32 bits</source>
        <translation>TCP 协议：发送 32 位整数</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir entero 32 bits</source>
        <translation>TCP 协议：接收 32 位整数</translation>
    </message>
    <message>
        <source>Protocolo TCP: Enviar entero 64 bits</source>
        <translation>TCP 协议：发送 64 位整数</translation>
    </message>
    <message>
        <source>Protocolo TCP: Recibir entero 64 bits</source>
        <translation>TCP 协议：接收 64 位整数</translation>
    </message>
    <message>
        <source>Salir de la aplicación</source>
        <translation>退出应用</translation>
    </message>
    <message>
        <source>Interfaz: Ejecutar manejador de evento</source>
        <translation>界面：执行事件处理器</translation>
    </message>
    <message>
        <source>Cesta: Agregar a la lista en curso</source>
        <translation>收集篮：添加到当前列表</translation>
    </message>
    <message>
        <source>Cesta: Quitar de la lista en curso</source>
        <translation>收集篮：从当前列表移除</translation>
    </message>
    <message>
        <source>Cesta: Cruzar la lista en curso</source>
        <translation>收集篮：与当前列表交叉</translation>
    </message>
    <message>
        <source>Interfaz: Ejecutar acción</source>
        <translation>界面：执行操作</translation>
    </message>
    <message>
        <source>Interfaz: Habilitar acción</source>
        <translation>界面：启用操作</translation>
    </message>
    <message>
        <source>Interfaz: Deshabilitar acción</source>
        <translation>界面：禁用操作</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar acción</source>
        <translation>界面：显示操作</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar acción</source>
        <translation>界面：隐藏操作</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está habilitada la acción?</source>
        <translation>界面：操作已启用吗？</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está visible la acción?</source>
        <translation>界面：操作可见吗？</translation>
    </message>
    <message>
        <source>Interfaz: Cambiar la vista del alternador</source>
        <translation>界面：更改切换器的视图</translation>
    </message>
    <message>
        <source>Interfaz: Habilitar el subcontrol del contenedor de formularios</source>
        <translation>界面：启用表单容器的子控件</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está habilitado el subcontrol del contenedor de formularios?</source>
        <translation>界面：表单容器的子控件已启用吗？</translation>
    </message>
    <message>
        <source>Interfaz: Guardar la ficha en alta o modificación</source>
        <translation>界面：保存新增或修改的记录</translation>
    </message>
    <message>
        <source>Interfaz: Obtener la ficha en edición de la rejilla</source>
        <translation>界面：获取表格中正在编辑的记录</translation>
    </message>
    <message>
        <source>Exportar informe a fichero</source>
        <translation>将报表导出到文件</translation>
    </message>
    <message>
        <source>SDX: Recorrer carpetas del servidor</source>
        <translation>SDX：遍历服务器文件夹</translation>
    </message>
    <message>
        <source>SDX: Recorrer directorio del servidor</source>
        <translation>SDX：遍历服务器目录</translation>
    </message>
    <message>
        <source>Interfaz: ¿Es visible el dock?</source>
        <translation>界面：停靠面板可见吗？</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar el dock</source>
        <translation>界面：显示停靠面板</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar el dock</source>
        <translation>界面：隐藏停靠面板</translation>
    </message>
    <message>
        <source>Interfaz: ¿Está el dock flotando?</source>
        <translation>界面：停靠面板在浮动吗？</translation>
    </message>
    <message>
        <source>Interfaz: Set dock flotante</source>
        <translation>界面：使停靠面板浮动</translation>
    </message>
    <message>
        <source>Interfaz: Set dock features</source>
        <translation>界面：设置停靠面板特性</translation>
    </message>
    <message>
        <source>Interfaz: Establecer hoja de estilo CSS (filescript)</source>
        <translation>界面：设置 CSS 样式表（文件）</translation>
    </message>
    <message>
        <source>Script: Evaluar interprete (filescript) (Obsoleto)</source>
        <translation>脚本：求值解释器（文件）（已废弃）</translation>
    </message>
    <message>
        <source>Get ítem de variable local array de objeto</source>
        <translation>获取对象局部数组变量的项</translation>
    </message>
    <message>
        <source>Set ítem de variable local array de objeto</source>
        <translation>设置对象局部数组变量的项</translation>
    </message>
    <message>
        <source>Interfaz: Get variable local de vista de datos</source>
        <translation>界面：获取数据视图局部变量</translation>
    </message>
    <message>
        <source>Interfaz: Set variable local de vista de datos</source>
        <translation>界面：设置数据视图局部变量</translation>
    </message>
    <message>
        <source>Interfaz: Get ítem de variable local array de vista de datos</source>
        <translation>界面：获取数据视图局部数组变量的项</translation>
    </message>
    <message>
        <source>Interfaz: Set ítem de variable local array de vista de datos</source>
        <translation>界面：设置数据视图局部数组变量的项</translation>
    </message>
    <message>
        <source>Modificar campo solamente</source>
        <translation>仅修改字段</translation>
    </message>
    <message>
        <source>Calcula campos dependientes</source>
        <translation>计算相关字段</translation>
    </message>
    <message>
        <source>Informe personalizable: Editar informe</source>
        <translation>自定义报表：编辑报表</translation>
    </message>
    <message>
        <source>Informe personalizable: Imprimir informe</source>
        <translation>自定义报表：打印报表</translation>
    </message>
    <message>
        <source>Informe personalizable: Exportar a fichero</source>
        <translation>自定义报表：导出到文件</translation>
    </message>
    <message>
        <source>Informe personalizable: Previsualizar informe</source>
        <translation>自定义报表：预览报表</translation>
    </message>
    <message>
        <source>Informe personalizable: Exportar a fichero de texto</source>
        <translation>自定义报表：导出到文本文件</translation>
    </message>
    <message>
        <source>Cargar lista de índice complejo</source>
        <translation>加载复合索引的列表</translation>
    </message>
    <message>
        <source>Debug Mensaje</source>
        <translation>调试消息</translation>
    </message>
    <message>
        <source>Debug Assert</source>
        <translation>调试断言</translation>
    </message>
    <message>
        <source>Get información pantalla</source>
        <translation>获取屏幕信息</translation>
    </message>
    <message>
        <source>Cambio de contraseña</source>
        <translation>更改密码</translation>
    </message>
    <message>
        <source>Interfaz: Activar teclado virtual</source>
        <translation>界面：启用虚拟键盘</translation>
    </message>
    <message>
        <source>Interfaz: Desactivar teclado virtual</source>
        <translation>界面：停用虚拟键盘</translation>
    </message>
    <message>
        <source>Interfaz: Mostrar teclado virtual</source>
        <translation>界面：显示虚拟键盘</translation>
    </message>
    <message>
        <source>Interfaz: Ocultar teclado virtual</source>
        <translation>界面：隐藏虚拟键盘</translation>
    </message>
    <message>
        <source>Calcular fórmula sobre la lista</source>
        <translation>对列表计算公式</translation>
    </message>
</context>
<context>
    <name>MapIntercomunicadorTipos</name>
    <message>
        <source>Servidor</source>
        <translation>服务器</translation>
    </message>
    <message>
        <source>Cliente</source>
        <translation>客户端</translation>
    </message>
</context>
<context>
    <name>MapLanzadorActionEstilos</name>
    <message>
        <source>Acción</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>菜单</translation>
    </message>
    <message>
        <source>Menú en stock</source>
        <translation>预置菜单</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>分隔符</translation>
    </message>
</context>
<context>
    <name>MapLanzadorActionMenusStock</name>
    <message>
        <source>Ficha</source>
        <translation>记录</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>列表</translation>
    </message>
    <message>
        <source>Navegante</source>
        <translation>导航</translation>
    </message>
    <message>
        <source>Ventana</source>
        <translation>窗口</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>视图</translation>
    </message>
    <message>
        <source>Personalizar</source>
        <translation>自定义</translation>
    </message>
    <message>
        <source>Estilo</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>Barra de herramientas</source>
        <translation>工具栏</translation>
    </message>
    <message>
        <source>Vistas alternativas</source>
        <translation>其他视图</translation>
    </message>
    <message>
        <source>Cestas</source>
        <translation>收集篮</translation>
    </message>
    <message>
        <source>Lista extendida</source>
        <translation>扩展列表</translation>
    </message>
</context>
<context>
    <name>MapListViewModes</name>
    <message>
        <source>Lista</source>
        <translation>列表</translation>
    </message>
    <message>
        <source>Iconos</source>
        <translation>图标</translation>
    </message>
</context>
<context>
    <name>MapMarcoModosArranque</name>
    <message>
        <source>Tab</source>
        <translation>标签页</translation>
    </message>
    <message>
        <source>MDI</source>
        <translation>MDI</translation>
    </message>
    <message>
        <source>SDI</source>
        <translation>SDI</translation>
    </message>
</context>
<context>
    <name>MapMenuEstilos</name>
    <message>
        <source>Icono y texto</source>
        <translation>图标和文本</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
</context>
<context>
    <name>MapModoValidarEnlazado</name>
    <message>
        <source>No validar</source>
        <translation>不验证</translation>
    </message>
    <message>
        <source>Validar permitiendo vacío</source>
        <translation>验证，允许为空</translation>
    </message>
    <message>
        <source>Validar no permitiendo vacío</source>
        <translation>验证，不允许为空</translation>
    </message>
</context>
<context>
    <name>MapMultiVistaModos</name>
    <message>
        <source>MultiObjeto</source>
        <translation>多对象</translation>
    </message>
    <message>
        <source>Arbol</source>
        <translation>树</translation>
    </message>
    <message>
        <source>Wizard</source>
        <translation>向导</translation>
    </message>
</context>
<context>
    <name>MapMultipanelModos</name>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>拆分为多个</translation>
    </message>
</context>
<context>
    <name>MapParteIndiceConversiones</name>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Número</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Alfa 256</source>
        <translation>Alfa 256</translation>
    </message>
    <message>
        <source>Alfa 128</source>
        <translation>Alfa 128</translation>
    </message>
    <message>
        <source>Alfa 64</source>
        <translation>Alfa 64</translation>
    </message>
    <message>
        <source>Alfa 40</source>
        <translation>Alfa 40</translation>
    </message>
</context>
<context>
    <name>MapParteIndiceModos</name>
    <message>
        <source>Campo completo</source>
        <translation>整个字段</translation>
    </message>
    <message>
        <source>Campo porción</source>
        <translation>字段的一部分</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
</context>
<context>
    <name>MapQMLResizeModes</name>
    <message>
        <source>Original QML</source>
        <translation>QML 原始大小</translation>
    </message>
    <message>
        <source>Expandir/Contraer</source>
        <translation>拉伸/收缩</translation>
    </message>
</context>
<context>
    <name>MapRejillaModosVerCabeceras</name>
    <message>
        <source>Horizontal y vertical</source>
        <translation>水平和垂直</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>水平</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
</context>
<context>
    <name>MapSeccionInforme</name>
    <message>
        <source>%1 (%2)</source>
        <translation>%1 (%2)</translation>
    </message>
</context>
<context>
    <name>MapSeccionInformeTipos</name>
    <message>
        <source>Cabecera de informe</source>
        <translation>报表页眉</translation>
    </message>
    <message>
        <source>Cabecera de página</source>
        <translation>页眉</translation>
    </message>
    <message>
        <source>Cabecera de agrupamiento</source>
        <translation>分组页眉</translation>
    </message>
    <message>
        <source>Detalle</source>
        <translation>明细</translation>
    </message>
    <message>
        <source>Pie de agrupamiento</source>
        <translation>分组页脚</translation>
    </message>
    <message>
        <source>Pie de página</source>
        <translation>页脚</translation>
    </message>
    <message>
        <source>Pie de informe</source>
        <translation>报表页脚</translation>
    </message>
</context>
<context>
    <name>MapSerieModosVisibilidadEtiquetas</name>
    <message>
        <source>Centrado</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Dentro (arriba/horizontal)</source>
        <translation>内部（上/水平）</translation>
    </message>
    <message>
        <source>Dentro (abajo/tangencial)</source>
        <translation>内部（下/切向）</translation>
    </message>
    <message>
        <source>Fuera</source>
        <translation>外部</translation>
    </message>
</context>
<context>
    <name>MapSerieTiposCategoria</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>日期时间</translation>
    </message>
</context>
<context>
    <name>MapSerieTiposSerie</name>
    <message>
        <source>Líneas</source>
        <translation>折线</translation>
    </message>
    <message>
        <source>Áreas</source>
        <translation>面积</translation>
    </message>
    <message>
        <source>Barras verticales</source>
        <translation>垂直条形</translation>
    </message>
    <message>
        <source>Barras apiladas verticales</source>
        <translation>堆叠垂直条形</translation>
    </message>
    <message>
        <source>Barras porcentuales verticales</source>
        <translation>百分比垂直条形</translation>
    </message>
    <message>
        <source>Barras horizontales</source>
        <translation>水平条形</translation>
    </message>
    <message>
        <source>Barras apiladas horizontales</source>
        <translation>堆叠水平条形</translation>
    </message>
    <message>
        <source>Barras porcentuales horizontales</source>
        <translation>百分比水平条形</translation>
    </message>
    <message>
        <source>Tartas</source>
        <translation>饼图</translation>
    </message>
    <message>
        <source>Puntos</source>
        <translation>散点图</translation>
    </message>
    <message>
        <source>Curvas</source>
        <translation>曲线</translation>
    </message>
    <message>
        <source>Cajas</source>
        <translation>箱形图</translation>
    </message>
</context>
<context>
    <name>MapTablaEstatica</name>
    <message>
        <source>Icono</source>
        <translation>图标</translation>
    </message>
</context>
<context>
    <name>MapTablaResidencias</name>
    <message>
        <source>Disco</source>
        <translation>磁盘</translation>
    </message>
    <message>
        <source>Memoria</source>
        <translation>内存</translation>
    </message>
</context>
<context>
    <name>MapTablaTipos</name>
    <message>
        <source>Maestro</source>
        <translation>主表</translation>
    </message>
    <message>
        <source>Histórico</source>
        <translation>历史表</translation>
    </message>
    <message>
        <source>Sub-Maestro</source>
        <translation>子主表</translation>
    </message>
    <message>
        <source>Maestro con clave arbolada</source>
        <translation>带树形键的主表</translation>
    </message>
    <message>
        <source>Maestro de extensión</source>
        <translation>扩展主表</translation>
    </message>
</context>
<context>
    <name>MapTipoBotonesSpinBox</name>
    <message>
        <source>Arriba/abajo</source>
        <translation>上/下</translation>
    </message>
    <message>
        <source>Según estilo</source>
        <translation>依样式</translation>
    </message>
    <message>
        <source>Ocultos</source>
        <translation>隐藏</translation>
    </message>
</context>
<context>
    <name>MapTiposFormatoNumerico</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>货币</translation>
    </message>
</context>
<context>
    <name>MapTiposLayout</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>水平</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
    <message>
        <source>Grid</source>
        <translation>网格</translation>
    </message>
</context>
<context>
    <name>MapTiposMenuContexto</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Por defecto</source>
        <translation>默认</translation>
    </message>
    <message>
        <source>Personalizado</source>
        <translation>自定义</translation>
    </message>
</context>
<context>
    <name>MapTitanColEditorFocusPolicy</name>
    <message>
        <source>ClickNoFocused</source>
        <translation>ClickNoFocused</translation>
    </message>
    <message>
        <source>ClickFocused</source>
        <translation>ClickFocused</translation>
    </message>
    <message>
        <source>MousePressNoFocused</source>
        <translation>MousePressNoFocused</translation>
    </message>
    <message>
        <source>MousePressFocused</source>
        <translation>MousePressFocused</translation>
    </message>
    <message>
        <source>DblClickNoFocused</source>
        <translation>DblClickNoFocused</translation>
    </message>
    <message>
        <source>DblClickFocused</source>
        <translation>DblClickFocused</translation>
    </message>
    <message>
        <source>KeyboardFocus</source>
        <translation>KeyboardFocus</translation>
    </message>
    <message>
        <source>KeyPress</source>
        <translation>KeyPress</translation>
    </message>
    <message>
        <source>Enter</source>
        <translation>Enter</translation>
    </message>
    <message>
        <source>KeyPress_F2</source>
        <translation>KeyPress_F2</translation>
    </message>
    <message>
        <source>EatingKeyEvents</source>
        <translation>EatingKeyEvents</translation>
    </message>
    <message>
        <source>EatingMouseEvents</source>
        <translation>EatingMouseEvents</translation>
    </message>
</context>
<context>
    <name>MapTitanColEditores</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>String</source>
        <translation>字符串</translation>
    </message>
    <message>
        <source>Memo</source>
        <translation>Memo</translation>
    </message>
    <message>
        <source>ComboBoxBlob</source>
        <translation>ComboBoxBlob</translation>
    </message>
    <message>
        <source>Numeric</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>CheckBox</source>
        <translation>复选框</translation>
    </message>
    <message>
        <source>ComboBox</source>
        <translation>组合框</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>DateTime</source>
        <translation>DateTime</translation>
    </message>
    <message>
        <source>Time</source>
        <translation>Time</translation>
    </message>
    <message>
        <source>Date</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Picture</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>ComboBoxPicture</source>
        <translation>ComboBoxPicture</translation>
    </message>
    <message>
        <source>Manómetro</source>
        <translation>压力表</translation>
    </message>
    <message>
        <source>Reloj</source>
        <translation>时钟</translation>
    </message>
    <message>
        <source>Barra de progreso</source>
        <translation>进度条</translation>
    </message>
    <message>
        <source>Slider</source>
        <translation>滑块</translation>
    </message>
    <message>
        <source>Vista de datos</source>
        <translation>数据视图</translation>
    </message>
</context>
<context>
    <name>MapTitanColFixedKinds</name>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
</context>
<context>
    <name>MapTitanColIconApperance</name>
    <message>
        <source>Invisible</source>
        <translation>不可见</translation>
    </message>
    <message>
        <source>Solo</source>
        <translation>单独</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
</context>
<context>
    <name>MapTitanColSummaryTypes</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>求和</translation>
    </message>
    <message>
        <source>Menor</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>Mayor</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Nº fichas</source>
        <translation>记录数</translation>
    </message>
    <message>
        <source>Porcentaje</source>
        <translation>百分比</translation>
    </message>
</context>
<context>
    <name>MapTitanGridGridLineStyle</name>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Ambas</source>
        <translation>两者</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>水平</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
</context>
<context>
    <name>MapTitanGridGroupRowStyle</name>
    <message>
        <source>Estandar</source>
        <translation>标准</translation>
    </message>
    <message>
        <source>Office 11</source>
        <translation>Office 11</translation>
    </message>
</context>
<context>
    <name>MapToolbarEstilos</name>
    <message>
        <source>Icono y texto debajo</source>
        <translation>图标，文本在下</translation>
    </message>
    <message>
        <source>Icono y texto al lado</source>
        <translation>图标，文本在旁</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
</context>
<context>
    <name>MapToolbarSizeIconos</name>
    <message>
        <source>Pequeño</source>
        <translation>小</translation>
    </message>
    <message>
        <source>Mediano</source>
        <translation>中</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>大</translation>
    </message>
</context>
<context>
    <name>MapTriggerTipos</name>
    <message>
        <source>Alta: Anterior a un alta de ficha</source>
        <translation>新增：新增记录之前</translation>
    </message>
    <message>
        <source>Alta: Interno a un alta de ficha</source>
        <translation>新增：新增记录之中</translation>
    </message>
    <message>
        <source>Alta: Posterior a un alta de ficha</source>
        <translation>新增：新增记录之后</translation>
    </message>
    <message>
        <source>Modificación: Anterior a una modificación de ficha</source>
        <translation>修改：修改记录之前</translation>
    </message>
    <message>
        <source>Modificación: Interno a una modificación de ficha</source>
        <translation>修改：修改记录之中</translation>
    </message>
    <message>
        <source>Modificación: Posterior a una modificación de ficha</source>
        <translation>修改：修改记录之后</translation>
    </message>
    <message>
        <source>Baja: Anterior a una baja de ficha</source>
        <translation>删除：删除记录之前</translation>
    </message>
    <message>
        <source>Baja: Interno a una baja de ficha</source>
        <translation>删除：删除记录之中</translation>
    </message>
    <message>
        <source>Baja: Posterior a una baja de ficha</source>
        <translation>删除：删除记录之后</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
</context>
<context>
    <name>MapVariablePersistencias</name>
    <message>
        <source>Disco</source>
        <translation>磁盘</translation>
    </message>
    <message>
        <source>Memoria</source>
        <translation>内存</translation>
    </message>
</context>
<context>
    <name>MapVariableTipos</name>
    <message>
        <source>Alfabético</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Booleano</source>
        <translation>布尔</translation>
    </message>
</context>
<context>
    <name>ParametrosFormula</name>
    <message>
        <source>agrupar</source>
        <translation>分组</translation>
    </message>
    <message>
        <source>algoritmo</source>
        <translation>算法</translation>
    </message>
    <message>
        <source>antes</source>
        <translation>原值</translation>
    </message>
    <message>
        <source>azul</source>
        <translation>蓝</translation>
    </message>
    <message>
        <source>año</source>
        <translation>年</translation>
    </message>
    <message>
        <source>años</source>
        <translation>年数</translation>
    </message>
    <message>
        <source>base</source>
        <translation>基数</translation>
    </message>
    <message>
        <source>buscado</source>
        <translation>查找文本</translation>
    </message>
    <message>
        <source>campo</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>capital</source>
        <translation>本金</translation>
    </message>
    <message>
        <source>caracteres</source>
        <translation>字符集</translation>
    </message>
    <message>
        <source>carácter</source>
        <translation>字符</translation>
    </message>
    <message>
        <source>caso</source>
        <translation>情况</translation>
    </message>
    <message>
        <source>color</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>comienzo</source>
        <translation>前缀</translation>
    </message>
    <message>
        <source>condición</source>
        <translation>条件</translation>
    </message>
    <message>
        <source>coste</source>
        <translation>成本</translation>
    </message>
    <message>
        <source>código</source>
        <translation>代码</translation>
    </message>
    <message>
        <source>decimales</source>
        <translation>小数位数</translation>
    </message>
    <message>
        <source>desde</source>
        <translation>起始</translation>
    </message>
    <message>
        <source>después</source>
        <translation>新值</translation>
    </message>
    <message>
        <source>directorio</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>dividendo</source>
        <translation>被除数</translation>
    </message>
    <message>
        <source>divisor</source>
        <translation>除数</translation>
    </message>
    <message>
        <source>día</source>
        <translation>日</translation>
    </message>
    <message>
        <source>días</source>
        <translation>天数</translation>
    </message>
    <message>
        <source>exponente</source>
        <translation>指数</translation>
    </message>
    <message>
        <source>fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>final</source>
        <translation>后缀</translation>
    </message>
    <message>
        <source>flujo</source>
        <translation>现金流</translation>
    </message>
    <message>
        <source>formato</source>
        <translation>格式</translation>
    </message>
    <message>
        <source>grados</source>
        <translation>角度</translation>
    </message>
    <message>
        <source>hasta</source>
        <translation>结束</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>html</source>
        <translation>html</translation>
    </message>
    <message>
        <source>idioma</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>juego</source>
        <translation>字符集</translation>
    </message>
    <message>
        <source>longitud</source>
        <translation>长度</translation>
    </message>
    <message>
        <source>mes</source>
        <translation>月</translation>
    </message>
    <message>
        <source>meses</source>
        <translation>月数</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>分</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟数</translation>
    </message>
    <message>
        <source>máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>mínimo</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>múltiplo</source>
        <translation>倍数</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>nuevo</source>
        <translation>新文本</translation>
    </message>
    <message>
        <source>número</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>parte</source>
        <translation>部分</translation>
    </message>
    <message>
        <source>patrón</source>
        <translation>模式</translation>
    </message>
    <message>
        <source>país</source>
        <translation>国家</translation>
    </message>
    <message>
        <source>periodos</source>
        <translation>期数</translation>
    </message>
    <message>
        <source>porcentaje</source>
        <translation>百分比</translation>
    </message>
    <message>
        <source>posición</source>
        <translation>位置</translation>
    </message>
    <message>
        <source>radianes</source>
        <translation>弧度</translation>
    </message>
    <message>
        <source>relleno</source>
        <translation>填充字符</translation>
    </message>
    <message>
        <source>residual</source>
        <translation>残值</translation>
    </message>
    <message>
        <source>resultado</source>
        <translation>结果</translation>
    </message>
    <message>
        <source>rojo</source>
        <translation>红</translation>
    </message>
    <message>
        <source>segundo</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>segundos</source>
        <translation>秒数</translation>
    </message>
    <message>
        <source>senda</source>
        <translation>路径</translation>
    </message>
    <message>
        <source>separador</source>
        <translation>分隔符</translation>
    </message>
    <message>
        <source>texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>tiempo</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>total</source>
        <translation>总数</translation>
    </message>
    <message>
        <source>valor</source>
        <translation>值</translation>
    </message>
    <message>
        <source>variable</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>veces</source>
        <translation>次数</translation>
    </message>
    <message>
        <source>verde</source>
        <translation>绿</translation>
    </message>
    <message>
        <source>x</source>
        <translation>x</translation>
    </message>
    <message>
        <source>y</source>
        <translation>y</translation>
    </message>
    <message>
        <source>servidor</source>
        <translation>服务器</translation>
    </message>
    <message>
        <source>usuario</source>
        <translation>用户</translation>
    </message>
    <message>
        <source>contraseña</source>
        <translation>密码</translation>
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
    <message>
        <source>Principal</source>
        <translation>主要</translation>
    </message>
    <message>
        <source>%1:	%2</source>
        <translation>%1:	%2</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Error de comunicación con %1. Operación: %2</source>
        <translation>与 %1 通信出错。操作：%2</translation>
    </message>
    <message>
        <source>Errores:

</source>
        <translation>错误：

</translation>
    </message>
    <message>
        <source>Solución inexistente</source>
        <translation>解决方案不存在</translation>
    </message>
    <message>
        <source>No se ha podido crear el directorio temporal %1</source>
        <translation>无法创建临时目录 %1</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Generando instalación</source>
        <translation>正在生成安装包</translation>
    </message>
    <message>
        <source>Información básica y recursos</source>
        <translation>基本信息和资源</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>解决方案</translation>
    </message>
    <message>
        <source>Cancelado por el usuario</source>
        <translation>已被用户取消</translation>
    </message>
    <message>
        <source>Información base: Verifique la existencia y los permisos de acceso del fichero de configuración de la instalación.</source>
        <translation>基本信息：请检查安装配置文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>Logo: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>徽标：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>Banner: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>横幅：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>Licencia: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero.</source>
        <translation>许可证：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>No se ha podido leer la lista de proyectos de %1</source>
        <translation>无法读取 %1 的项目列表</translation>
    </message>
    <message>
        <source>Proyecto: %1 no agregado. Verifique la existencia y los permisos del fichero correspondiente al proyecto y también de sus adjuntos en la carpeta de la solución.</source>
        <translation>项目：未添加 %1。请检查解决方案文件夹中的项目文件及其附件是否存在及其权限。</translation>
    </message>
    <message>
        <source>Ficheros de datos</source>
        <translation>数据文件</translation>
    </message>
    <message>
        <source>Fichero de datos: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero correspondiente.</source>
        <translation>数据文件：未添加 %1。请检查文件是否存在及其访问权限。</translation>
    </message>
    <message>
        <source>Normal (en curso)</source>
        <translation>正常（进行中）</translation>
    </message>
    <message>
        <source>Reiniciada (en curso)</source>
        <translation>已重启（进行中）</translation>
    </message>
    <message>
        <source>Finalizada OK</source>
        <translation>成功完成</translation>
    </message>
    <message>
        <source>Abortada</source>
        <translation>已中止</translation>
    </message>
    <message>
        <source>Deshaciendo</source>
        <translation>正在撤销</translation>
    </message>
    <message>
        <source>Usuario inexistente</source>
        <translation>用户不存在</translation>
    </message>
    <message>
        <source>Usuario con enganches</source>
        <translation>用户仍有会话</translation>
    </message>
    <message>
        <source>Error en la comunicación con el servidor</source>
        <translation>与服务器通信出错</translation>
    </message>
    <message>
        <source>Comando krtl desconocido</source>
        <translation>未知的 krtl 命令</translation>
    </message>
    <message>
        <source>Usuario/contraseña no válidos</source>
        <translation>用户或密码无效</translation>
    </message>
    <message>
        <source>Ya existe el fichero o directorio</source>
        <translation>文件或目录已存在</translation>
    </message>
    <message>
        <source>Fichero o directorio inexistente</source>
        <translation>文件或目录不存在</translation>
    </message>
    <message>
        <source>Error en enganche</source>
        <translation>会话错误</translation>
    </message>
    <message>
        <source>Usuario no autorizado</source>
        <translation>用户未获授权</translation>
    </message>
    <message>
        <source>El servidor no ha podido realizar la operación</source>
        <translation>服务器无法执行该操作</translation>
    </message>
    <message>
        <source>Error: el directorio tiene instancias de datos en ejecución</source>
        <translation>错误：该目录中有正在运行的数据实例</translation>
    </message>
    <message>
        <source>Error: el fichero tiene instancias de datos en ejecución</source>
        <translation>错误：该文件有正在运行的数据实例</translation>
    </message>
    <message>
        <source>Imposible abrir el fichero</source>
        <translation>无法打开文件</translation>
    </message>
    <message>
        <source>No se puede leer el fichero</source>
        <translation>无法读取文件</translation>
    </message>
    <message>
        <source>Error %1</source>
        <translation>错误 %1</translation>
    </message>
    <message>
        <source>Tarea inexistente</source>
        <translation>任务不存在</translation>
    </message>
    <message>
        <source>Función: %1. Error %2: %3</source>
        <translation>操作：%1。错误 %2：%3</translation>
    </message>
    <message>
        <source>¡Atención! El enganche con el servidor ya no es válido</source>
        <translation>注意！与服务器的会话已失效</translation>
    </message>
    <message>
        <source>%1. Función: %2. Error %3: %4</source>
        <translation>%1。操作：%2。错误 %3：%4</translation>
    </message>
    <message>
        <source>Quorn</source>
        <translation>Quorn</translation>
    </message>
    <message>
        <source>Drafton</source>
        <translation>Drafton</translation>
    </message>
    <message>
        <source>Coursel</source>
        <translation>Coursel</translation>
    </message>
    <message>
        <source>Disco</source>
        <translation>磁盘</translation>
    </message>
    <message>
        <source>El enganche tiene tareas en curso</source>
        <translation>会话有正在执行的任务</translation>
    </message>
</context>
<context>
    <name>VByteArray</name>
    <message>
        <source>Índice o longitud fuera de los límites de un VByteArray</source>
        <translation>索引或长度超出 VByteArray 的范围</translation>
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
    <name>VCCalculador</name>
    <message>
        <source>Indica si el texto pertenece a un juego de caracteres Alfa</source>
        <translation>文本是否属于某个 Alfa 字符集</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 40</source>
        <translation>字符在 Alfa 40 中的代码</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 64</source>
        <translation>字符在 Alfa 64 中的代码</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 128</source>
        <translation>字符在 Alfa 128 中的代码</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 256</source>
        <translation>字符在 Alfa 256 中的代码</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 40</source>
        <translation>Alfa 40 代码对应的字符</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 64</source>
        <translation>Alfa 64 代码对应的字符</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 128</source>
        <translation>Alfa 128 代码对应的字符</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 256</source>
        <translation>Alfa 256 代码对应的字符</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 40</source>
        <translation>将文本调整为 Alfa 40</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 64</source>
        <translation>将文本调整为 Alfa 64</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 128</source>
        <translation>将文本调整为 Alfa 128</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 256</source>
        <translation>将文本调整为 Alfa 256</translation>
    </message>
    <message>
        <source>Devuelve el texto sin etiquetas HTML</source>
        <translation>去除 HTML 标签的文本</translation>
    </message>
    <message>
        <source>Convierte un texto en HTML</source>
        <translation>将文本转换为 HTML</translation>
    </message>
    <message>
        <source>Código Unicode del primer carácter</source>
        <translation>首字符的 Unicode 代码</translation>
    </message>
    <message>
        <source>Carácter de un código Unicode</source>
        <translation>Unicode 代码对应的字符</translation>
    </message>
    <message>
        <source>Codifica un texto en Base64</source>
        <translation>用 Base64 编码文本</translation>
    </message>
    <message>
        <source>Descodifica un texto en Base64</source>
        <translation>解码 Base64 文本</translation>
    </message>
    <message>
        <source>Codifica un texto para una URL</source>
        <translation>为 URL 编码文本</translation>
    </message>
    <message>
        <source>Descodifica un texto de una URL</source>
        <translation>解码 URL 文本</translation>
    </message>
    <message>
        <source>Resumen criptográfico de un texto</source>
        <translation>文本的加密摘要</translation>
    </message>
    <message>
        <source>Dígito de control EAN de un código</source>
        <translation>代码的 EAN 校验位</translation>
    </message>
    <message>
        <source>Color de sus tres componentes</source>
        <translation>由三个分量组成的颜色</translation>
    </message>
    <message>
        <source>Componente roja de un color</source>
        <translation>颜色的红色分量</translation>
    </message>
    <message>
        <source>Componente verde de un color</source>
        <translation>颜色的绿色分量</translation>
    </message>
    <message>
        <source>Componente azul de un color</source>
        <translation>颜色的蓝色分量</translation>
    </message>
    <message>
        <source>Aclara un color</source>
        <translation>使颜色变亮</translation>
    </message>
    <message>
        <source>Oscurece un color</source>
        <translation>使颜色变暗</translation>
    </message>
    <message>
        <source>Mezcla dos colores</source>
        <translation>混合两种颜色</translation>
    </message>
    <message>
        <source>Blanco o negro, el que mejor se lee sobre un color</source>
        <translation>在某颜色上更易读的白色或黑色</translation>
    </message>
    <message>
        <source>Indica si un texto nombra un color</source>
        <translation>文本是否为颜色名称</translation>
    </message>
    <message>
        <source>Convierte en número</source>
        <translation>转换为数字</translation>
    </message>
    <message>
        <source>Convierte en texto</source>
        <translation>转换为文本</translation>
    </message>
    <message>
        <source>Convierte en fecha</source>
        <translation>转换为日期</translation>
    </message>
    <message>
        <source>Convierte en hora</source>
        <translation>转换为时间</translation>
    </message>
    <message>
        <source>Convierte en fecha y hora</source>
        <translation>转换为日期时间</translation>
    </message>
    <message>
        <source>Número con decimales fijos</source>
        <translation>固定小数位的数字</translation>
    </message>
    <message>
        <source>Número de un texto escrito en el idioma en curso</source>
        <translation>按当前语言书写的文本所表示的数字</translation>
    </message>
    <message>
        <source>Fecha con un formato</source>
        <translation>按格式显示日期</translation>
    </message>
    <message>
        <source>Hora con un formato</source>
        <translation>按格式显示时间</translation>
    </message>
    <message>
        <source>Fecha y hora con un formato</source>
        <translation>按格式显示日期时间</translation>
    </message>
    <message>
        <source>Fecha de un texto con un formato</source>
        <translation>按格式读取文本中的日期</translation>
    </message>
    <message>
        <source>Fecha y hora de un texto con un formato</source>
        <translation>按格式读取文本中的日期时间</translation>
    </message>
    <message>
        <source>Número entero escrito en otra base</source>
        <translation>以其他进制书写的整数</translation>
    </message>
    <message>
        <source>Número entero leído en otra base</source>
        <translation>以其他进制读取的整数</translation>
    </message>
    <message>
        <source>Tipo de un valor</source>
        <translation>值的类型</translation>
    </message>
    <message>
        <source>Suma de los valores</source>
        <translation>各值之和</translation>
    </message>
    <message>
        <source>Producto de los valores</source>
        <translation>各值之积</translation>
    </message>
    <message>
        <source>Media de los valores</source>
        <translation>各值的平均值</translation>
    </message>
    <message>
        <source>Mediana de los valores</source>
        <translation>各值的中位数</translation>
    </message>
    <message>
        <source>Mayor de los valores</source>
        <translation>各值中的最大值</translation>
    </message>
    <message>
        <source>Menor de los valores</source>
        <translation>各值中的最小值</translation>
    </message>
    <message>
        <source>Diferencia entre el mayor y el menor</source>
        <translation>最大值与最小值之差</translation>
    </message>
    <message>
        <source>Número de valores no vacíos</source>
        <translation>非空值的个数</translation>
    </message>
    <message>
        <source>Varianza de los valores</source>
        <translation>各值的方差</translation>
    </message>
    <message>
        <source>Desviación típica de los valores</source>
        <translation>各值的标准差</translation>
    </message>
    <message>
        <source>Tanto por ciento de una cantidad</source>
        <translation>金额的百分比</translation>
    </message>
    <message>
        <source>Aumenta una cantidad en un tanto por ciento</source>
        <translation>按百分比增加金额</translation>
    </message>
    <message>
        <source>Disminuye una cantidad en un tanto por ciento</source>
        <translation>按百分比减少金额</translation>
    </message>
    <message>
        <source>Tanto por ciento que una parte es del total</source>
        <translation>部分占总数的百分比</translation>
    </message>
    <message>
        <source>Variación en tanto por ciento</source>
        <translation>变化的百分比</translation>
    </message>
    <message>
        <source>Base de un total con impuesto incluido</source>
        <translation>含税总额的税前金额</translation>
    </message>
    <message>
        <source>Interés simple</source>
        <translation>单利</translation>
    </message>
    <message>
        <source>Interés compuesto</source>
        <translation>复利</translation>
    </message>
    <message>
        <source>Valor actual de un valor futuro</source>
        <translation>未来值的现值</translation>
    </message>
    <message>
        <source>Cuota constante de un préstamo</source>
        <translation>贷款的等额还款</translation>
    </message>
    <message>
        <source>Valor actual neto de unos flujos</source>
        <translation>现金流的净现值</translation>
    </message>
    <message>
        <source>Cuota de amortización lineal</source>
        <translation>直线折旧额</translation>
    </message>
    <message>
        <source>Fecha de hoy</source>
        <translation>今天的日期</translation>
    </message>
    <message>
        <source>Fecha de un año, un mes y un día</source>
        <translation>由年、月、日组成的日期</translation>
    </message>
    <message>
        <source>Año de una fecha</source>
        <translation>日期的年份</translation>
    </message>
    <message>
        <source>Mes de una fecha</source>
        <translation>日期的月份</translation>
    </message>
    <message>
        <source>Día del mes de una fecha</source>
        <translation>日期的日</translation>
    </message>
    <message>
        <source>Día de la semana</source>
        <translation>星期几</translation>
    </message>
    <message>
        <source>Día del año</source>
        <translation>一年中的第几天</translation>
    </message>
    <message>
        <source>Semana del año</source>
        <translation>一年中的第几周</translation>
    </message>
    <message>
        <source>Año al que pertenece la semana</source>
        <translation>该周所属的年份</translation>
    </message>
    <message>
        <source>Trimestre</source>
        <translation>季度</translation>
    </message>
    <message>
        <source>Número de días del mes</source>
        <translation>当月天数</translation>
    </message>
    <message>
        <source>Indica si un año es bisiesto</source>
        <translation>是否为闰年</translation>
    </message>
    <message>
        <source>Suma días a una fecha</source>
        <translation>给日期加天数</translation>
    </message>
    <message>
        <source>Suma meses a una fecha</source>
        <translation>给日期加月数</translation>
    </message>
    <message>
        <source>Suma años a una fecha</source>
        <translation>给日期加年数</translation>
    </message>
    <message>
        <source>Días entre dos fechas</source>
        <translation>两个日期之间的天数</translation>
    </message>
    <message>
        <source>Meses completos entre dos fechas</source>
        <translation>两个日期之间的整月数</translation>
    </message>
    <message>
        <source>Años completos entre dos fechas</source>
        <translation>两个日期之间的整年数</translation>
    </message>
    <message>
        <source>Primer día del mes</source>
        <translation>当月第一天</translation>
    </message>
    <message>
        <source>Último día del mes</source>
        <translation>当月最后一天</translation>
    </message>
    <message>
        <source>Días laborables entre dos fechas</source>
        <translation>两个日期之间的工作日数</translation>
    </message>
    <message>
        <source>Suma días laborables a una fecha</source>
        <translation>给日期加工作日</translation>
    </message>
    <message>
        <source>Lunes de la semana</source>
        <translation>该周的星期一</translation>
    </message>
    <message>
        <source>Nombre del día de la semana</source>
        <translation>星期名称</translation>
    </message>
    <message>
        <source>Nombre del mes</source>
        <translation>月份名称</translation>
    </message>
    <message>
        <source>Hora actual</source>
        <translation>当前时间</translation>
    </message>
    <message>
        <source>Hora de sus partes</source>
        <translation>由各部分组成的时间</translation>
    </message>
    <message>
        <source>Hora de un tiempo</source>
        <translation>时间的小时</translation>
    </message>
    <message>
        <source>Minutos de un tiempo</source>
        <translation>时间的分钟</translation>
    </message>
    <message>
        <source>Segundos de un tiempo</source>
        <translation>时间的秒</translation>
    </message>
    <message>
        <source>Suma segundos a una hora o a un tiempo</source>
        <translation>给时间或日期时间加秒数</translation>
    </message>
    <message>
        <source>Suma minutos a una hora o a un tiempo</source>
        <translation>给时间或日期时间加分钟数</translation>
    </message>
    <message>
        <source>Segundos entre dos horas o dos tiempos</source>
        <translation>两个时间之间的秒数</translation>
    </message>
    <message>
        <source>Hora como número de horas con decimales</source>
        <translation>以带小数的小时数表示的时间</translation>
    </message>
    <message>
        <source>Segundos como horas, minutos y segundos</source>
        <translation>以时、分、秒表示的秒数</translation>
    </message>
    <message>
        <source>Fecha y hora actuales</source>
        <translation>当前日期时间</translation>
    </message>
    <message>
        <source>Une una fecha y una hora</source>
        <translation>合并日期和时间</translation>
    </message>
    <message>
        <source>Convierte un tiempo local en universal</source>
        <translation>将本地时间转换为世界时</translation>
    </message>
    <message>
        <source>Convierte un tiempo universal en local</source>
        <translation>将世界时转换为本地时间</translation>
    </message>
    <message>
        <source>Segundos desde 1970</source>
        <translation>自 1970 年起的秒数</translation>
    </message>
    <message>
        <source>Tiempo de los segundos desde 1970</source>
        <translation>自 1970 年起的秒数对应的时间</translation>
    </message>
    <message>
        <source>Elige entre dos valores según una condición</source>
        <translation>按条件在两个值中选择</translation>
    </message>
    <message>
        <source>Elige un valor por su número</source>
        <translation>按序号选择值</translation>
    </message>
    <message>
        <source>Resultado del primer caso igual a un valor</source>
        <translation>第一个与值相等的情况的结果</translation>
    </message>
    <message>
        <source>Indica si se cumplen todas las condiciones</source>
        <translation>是否所有条件都成立</translation>
    </message>
    <message>
        <source>Indica si se cumple alguna condición</source>
        <translation>是否有条件成立</translation>
    </message>
    <message>
        <source>Indica si se cumple solo una de dos condiciones</source>
        <translation>两个条件中是否仅有一个成立</translation>
    </message>
    <message>
        <source>Niega una condición</source>
        <translation>对条件取反</translation>
    </message>
    <message>
        <source>Indica si un valor está vacío</source>
        <translation>值是否为空</translation>
    </message>
    <message>
        <source>Primer valor no vacío</source>
        <translation>第一个非空值</translation>
    </message>
    <message>
        <source>Indica si un valor está entre otros dos</source>
        <translation>值是否介于另外两个值之间</translation>
    </message>
    <message>
        <source>Indica si un valor está en una lista</source>
        <translation>值是否在列表中</translation>
    </message>
    <message>
        <source>Indica si un texto es un número</source>
        <translation>文本是否为数字</translation>
    </message>
    <message>
        <source>Valor absoluto</source>
        <translation>绝对值</translation>
    </message>
    <message>
        <source>Signo de un número</source>
        <translation>数字的符号</translation>
    </message>
    <message>
        <source>Parte entera</source>
        <translation>整数部分</translation>
    </message>
    <message>
        <source>Parte decimal</source>
        <translation>小数部分</translation>
    </message>
    <message>
        <source>Redondea un número</source>
        <translation>四舍五入</translation>
    </message>
    <message>
        <source>Redondea hacia arriba</source>
        <translation>向上舍入</translation>
    </message>
    <message>
        <source>Redondea hacia abajo</source>
        <translation>向下舍入</translation>
    </message>
    <message>
        <source>Redondea al múltiplo más próximo</source>
        <translation>舍入到最接近的倍数</translation>
    </message>
    <message>
        <source>Cociente entero de una división</source>
        <translation>除法的整数商</translation>
    </message>
    <message>
        <source>Raíz cuadrada</source>
        <translation>平方根</translation>
    </message>
    <message>
        <source>Potencia de un número</source>
        <translation>数字的幂</translation>
    </message>
    <message>
        <source>Exponencial</source>
        <translation>指数函数</translation>
    </message>
    <message>
        <source>Logaritmo neperiano</source>
        <translation>自然对数</translation>
    </message>
    <message>
        <source>Logaritmo decimal</source>
        <translation>常用对数</translation>
    </message>
    <message>
        <source>Logaritmo en una base</source>
        <translation>指定底数的对数</translation>
    </message>
    <message>
        <source>Factorial de un número</source>
        <translation>数字的阶乘</translation>
    </message>
    <message>
        <source>Número aleatorio entre 0 y 1</source>
        <translation>0 到 1 之间的随机数</translation>
    </message>
    <message>
        <source>Número entero aleatorio entre dos</source>
        <translation>两数之间的随机整数</translation>
    </message>
    <message>
        <source>Número pi</source>
        <translation>圆周率</translation>
    </message>
    <message>
        <source>Seno</source>
        <translation>正弦</translation>
    </message>
    <message>
        <source>Coseno</source>
        <translation>余弦</translation>
    </message>
    <message>
        <source>Tangente</source>
        <translation>正切</translation>
    </message>
    <message>
        <source>Arco seno</source>
        <translation>反正弦</translation>
    </message>
    <message>
        <source>Arco coseno</source>
        <translation>反余弦</translation>
    </message>
    <message>
        <source>Arco tangente</source>
        <translation>反正切</translation>
    </message>
    <message>
        <source>Ángulo de un punto</source>
        <translation>点的角度</translation>
    </message>
    <message>
        <source>Convierte radianes en grados</source>
        <translation>弧度转换为角度</translation>
    </message>
    <message>
        <source>Convierte grados en radianes</source>
        <translation>角度转换为弧度</translation>
    </message>
    <message>
        <source>Quita los acentos</source>
        <translation>去除重音符号</translation>
    </message>
    <message>
        <source>Invierte el orden de los caracteres</source>
        <translation>反转字符顺序</translation>
    </message>
    <message>
        <source>Primeras palabras enteras que caben en una longitud</source>
        <translation>指定长度内可容纳的前几个完整单词</translation>
    </message>
    <message>
        <source>Últimas palabras enteras que caben en una longitud</source>
        <translation>指定长度内可容纳的后几个完整单词</translation>
    </message>
    <message>
        <source>Pone en mayúscula la inicial de cada palabra</source>
        <translation>每个单词首字母大写</translation>
    </message>
    <message>
        <source>Número de palabras del texto</source>
        <translation>文本的单词数</translation>
    </message>
    <message>
        <source>Palabra de un texto</source>
        <translation>文本中的单词</translation>
    </message>
    <message>
        <source>Pone en mayúscula el primer carácter</source>
        <translation>首字符大写</translation>
    </message>
    <message>
        <source>Iniciales de las palabras</source>
        <translation>各单词的首字母</translation>
    </message>
    <message>
        <source>Dirección IP del servidor</source>
        <translation>服务器的 IP 地址</translation>
    </message>
    <message>
        <source>Dirección IP del cliente</source>
        <translation>客户端的 IP 地址</translation>
    </message>
    <message>
        <source>Nombre del equipo</source>
        <translation>计算机名称</translation>
    </message>
    <message>
        <source>Nombre del sistema operativo</source>
        <translation>操作系统名称</translation>
    </message>
    <message>
        <source>Código del idioma en curso</source>
        <translation>当前语言代码</translation>
    </message>
    <message>
        <source>Código del país en curso</source>
        <translation>当前国家代码</translation>
    </message>
    <message>
        <source>Identificador único nuevo</source>
        <translation>新的唯一标识符</translation>
    </message>
    <message>
        <source>Nombre del fichero de una senda</source>
        <translation>路径中的文件名</translation>
    </message>
    <message>
        <source>Nombre del fichero sin extensión</source>
        <translation>不含扩展名的文件名</translation>
    </message>
    <message>
        <source>Extensión del fichero</source>
        <translation>文件扩展名</translation>
    </message>
    <message>
        <source>Directorio de una senda</source>
        <translation>路径中的目录</translation>
    </message>
    <message>
        <source>Une un directorio y un nombre</source>
        <translation>合并目录和名称</translation>
    </message>
    <message>
        <source>Indica si un nombre vale para un fichero</source>
        <translation>名称是否可用作文件名</translation>
    </message>
    <message>
        <source>Convierte un texto en un nombre de fichero válido</source>
        <translation>将文本转换为有效的文件名</translation>
    </message>
    <message>
        <source>Cambia una variable local y devuelve su valor</source>
        <translation>修改局部变量并返回其值</translation>
    </message>
    <message>
        <source>Número de elementos de una variable array</source>
        <translation>数组变量的元素个数</translation>
    </message>
    <message>
        <source>Valor que tenía un campo al leer la ficha</source>
        <translation>读取记录时字段的值</translation>
    </message>
    <message>
        <source>Número de caracteres del texto</source>
        <translation>文本的字符数</translation>
    </message>
    <message>
        <source>Primeros caracteres del texto</source>
        <translation>文本的前几个字符</translation>
    </message>
    <message>
        <source>Últimos caracteres del texto</source>
        <translation>文本的后几个字符</translation>
    </message>
    <message>
        <source>Texto en mayúsculas</source>
        <translation>大写文本</translation>
    </message>
    <message>
        <source>Texto en minúsculas</source>
        <translation>小写文本</translation>
    </message>
    <message>
        <source>Quita los blancos de los extremos</source>
        <translation>去除两端空白</translation>
    </message>
    <message>
        <source>Quita los blancos del principio</source>
        <translation>去除开头空白</translation>
    </message>
    <message>
        <source>Quita los blancos del final</source>
        <translation>去除结尾空白</translation>
    </message>
    <message>
        <source>Quita los blancos repetidos y los de los extremos</source>
        <translation>去除重复空白和两端空白</translation>
    </message>
    <message>
        <source>Posición de un texto dentro de otro</source>
        <translation>一个文本在另一个文本中的位置</translation>
    </message>
    <message>
        <source>Última posición de un texto dentro de otro</source>
        <translation>一个文本在另一个文本中的最后位置</translation>
    </message>
    <message>
        <source>Indica si un texto contiene a otro</source>
        <translation>文本是否包含另一文本</translation>
    </message>
    <message>
        <source>Indica si el texto comienza por otro</source>
        <translation>文本是否以另一文本开头</translation>
    </message>
    <message>
        <source>Indica si el texto termina por otro</source>
        <translation>文本是否以另一文本结尾</translation>
    </message>
    <message>
        <source>Número de veces que aparece un texto en otro</source>
        <translation>一个文本在另一个文本中出现的次数</translation>
    </message>
    <message>
        <source>Cambia un texto por otro</source>
        <translation>用另一文本替换文本</translation>
    </message>
    <message>
        <source>Quita una parte del texto</source>
        <translation>去除文本的一部分</translation>
    </message>
    <message>
        <source>Repite un texto</source>
        <translation>重复文本</translation>
    </message>
    <message>
        <source>Rellena por la izquierda hasta una longitud</source>
        <translation>在左侧填充到指定长度</translation>
    </message>
    <message>
        <source>Rellena por la derecha hasta una longitud</source>
        <translation>在右侧填充到指定长度</translation>
    </message>
    <message>
        <source>Número de partes de un texto dividido por un separador</source>
        <translation>由分隔符分开的文本的部分数</translation>
    </message>
    <message>
        <source>Compara dos textos sin distinguir mayúsculas ni acentos</source>
        <translation>不区分大小写和重音比较两个文本</translation>
    </message>
    <message>
        <source>Deja solo los caracteres indicados</source>
        <translation>只保留指定字符</translation>
    </message>
    <message>
        <source>Quita los caracteres indicados</source>
        <translation>去除指定字符</translation>
    </message>
    <message>
        <source>Indica si el texto cumple un patrón con * y ?</source>
        <translation>文本是否符合含 * 和 ? 的模式</translation>
    </message>
    <message>
        <source>Une varios valores como texto</source>
        <translation>将多个值连接为文本</translation>
    </message>
    <message>
        <source>Une los textos no vacíos con un separador</source>
        <translation>用分隔符连接非空文本</translation>
    </message>
    <message>
        <source>Error. Fórmula recursiva</source>
        <translation>错误。公式递归</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
    <message>
        <source>Error: Campo inexistente %1</source>
        <translation>错误：字段 %1 不存在</translation>
    </message>
    <message>
        <source>Error: Variable inexistente %1</source>
        <translation>错误：变量 %1 不存在</translation>
    </message>
    <message>
        <source>Tamaño de la lista</source>
        <translation>列表大小</translation>
    </message>
    <message>
        <source>Posición en la lista</source>
        <translation>在列表中的位置</translation>
    </message>
    <message>
        <source>Página actual</source>
        <translation>当前页</translation>
    </message>
    <message>
        <source>Nº total de páginas</source>
        <translation>总页数</translation>
    </message>
    <message>
        <source>Nombre del usuario</source>
        <translation>用户名称</translation>
    </message>
    <message>
        <source>Directorio caché cliente</source>
        <translation>客户端缓存目录</translation>
    </message>
    <message>
        <source>El usuario es supervisor?</source>
        <translation>用户是否为管理员？</translation>
    </message>
    <message>
        <source>Dato de traspaso</source>
        <translation>传递数据</translation>
    </message>
    <message>
        <source>Valor elemento de la serie</source>
        <translation>系列元素的值</translation>
    </message>
    <message>
        <source>Valor total de la serie</source>
        <translation>系列的总值</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>加</translation>
    </message>
    <message>
        <source>Resta</source>
        <translation>减</translation>
    </message>
    <message>
        <source>Multiplicación</source>
        <translation>乘</translation>
    </message>
    <message>
        <source>División</source>
        <translation>除</translation>
    </message>
    <message>
        <source>Resto o módulo</source>
        <translation>余数或模</translation>
    </message>
    <message>
        <source>Igual que</source>
        <translation>等于</translation>
    </message>
    <message>
        <source>Distinto de</source>
        <translation>不等于</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>大于</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>小于</translation>
    </message>
    <message>
        <source>Operador Y</source>
        <translation>与运算符</translation>
    </message>
    <message>
        <source>Operador O</source>
        <translation>或运算符</translation>
    </message>
    <message>
        <source>Error. Función remota %1: %2</source>
        <translation>错误。远程函数 %1：%2</translation>
    </message>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>脚本错误：%1
%2</translation>
    </message>
    <message>
        <source>Error: Constante inexistente %1</source>
        <translation>错误：常量 %1 不存在</translation>
    </message>
    <message>
        <source>Error. Función inexistente %1</source>
        <translation>错误。函数 %1 不存在</translation>
    </message>
    <message>
        <source>Error. Dll %1 inexistente</source>
        <translation>错误。Dll %1 不存在</translation>
    </message>
    <message>
        <source>Error: Falta cierre de paréntesis</source>
        <translation>错误：缺少右括号</translation>
    </message>
    <message>
        <source>Error: Falta cierre de corchete</source>
        <translation>错误：缺少右方括号</translation>
    </message>
    <message>
        <source>Error: Falta cierre de comillas</source>
        <translation>错误：缺少右引号</translation>
    </message>
    <message>
        <source>Error: Falta un operando</source>
        <translation>错误：缺少操作数</translation>
    </message>
    <message>
        <source>Error. Símbolo desconocido: %1</source>
        <translation>错误。未知符号：%1</translation>
    </message>
    <message>
        <source>Error. Número de parámetros incorrecto: %1</source>
        <translation>错误。参数个数不正确：%1</translation>
    </message>
    <message>
        <source>Error. Fórmula demasiado anidada</source>
        <translation>错误。公式嵌套过深</translation>
    </message>
    <message>
        <source>Error. Función sin paréntesis %1</source>
        <translation>错误。函数缺少括号：%1</translation>
    </message>
    <message>
        <source>Error. Función de dll sin paréntesis</source>
        <translation>错误。Dll 函数缺少括号</translation>
    </message>
    <message>
        <source>Error. La sintaxis ha de ser dll:IDREFDLL.IDFUNCION(x)</source>
        <translation>错误。语法应为 dll:IDREFDLL.IDFUNCION(x)</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>单词</translation>
    </message>
    <message>
        <source>Juegos de caracteres</source>
        <translation>字符集</translation>
    </message>
    <message>
        <source>Codificación</source>
        <translation>编码</translation>
    </message>
    <message>
        <source>Números</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Trigonometría</source>
        <translation>三角函数</translation>
    </message>
    <message>
        <source>Estadística</source>
        <translation>统计</translation>
    </message>
    <message>
        <source>Finanzas</source>
        <translation>财务</translation>
    </message>
    <message>
        <source>Fechas</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Horas</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Fecha y hora</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Conversión</source>
        <translation>转换</translation>
    </message>
    <message>
        <source>Lógica</source>
        <translation>逻辑</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>系统</translation>
    </message>
    <message>
        <source>Sendas</source>
        <translation>路径</translation>
    </message>
    <message>
        <source>Variables y campos</source>
        <translation>变量和字段</translation>
    </message>
    <message>
        <source>La función %1 no ha podido terminar</source>
        <translation>函数 %1 未能完成</translation>
    </message>
    <message>
        <source>Parte del texto desde una posición; la primera es 0</source>
        <translation>从某个位置开始的部分文本；第一个位置为 0</translation>
    </message>
    <message>
        <source>Inserta un texto en una posición; la primera es 0</source>
        <translation>在某个位置插入文本；第一个位置为 0</translation>
    </message>
    <message>
        <source>Parte de un texto dividido por un separador; la primera es 0</source>
        <translation>由分隔符分隔的文本中的一部分；第一部分为 0</translation>
    </message>
</context>
<context>
    <name>VCContenedorMapObjetos</name>
    <message>
        <source>Hay %1 %2: no se pueden guardar más de 65535</source>
        <translation>有 %1 个%2：最多只能保存 65535 个</translation>
    </message>
</context>
<context>
    <name>VCDllRun</name>
    <message>
        <source>No se ha podido cargar la librería
Nombre: %1
ID: %2</source>
        <translation>无法加载库
名称：%1
ID：%2</translation>
    </message>
</context>
<context>
    <name>VCEnlacesRegistro</name>
    <message>
        <source>No puede guardarse: el campo %1 de %2 no admite el total %3</source>
        <translation>无法保存：%2 的字段 %1 容纳不下合计 %3</translation>
    </message>
</context>
<context>
    <name>VCEnumList</name>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.无</translation>
    </message>
</context>
<context>
    <name>VCEsperaServidor</name>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Esperando a que el servidor responda...</source>
        <translation>正在等待服务器响应...</translation>
    </message>
</context>
<context>
    <name>VCFont</name>
    <message>
        <source>, negrita</source>
        <translation>，粗体</translation>
    </message>
    <message>
        <source>, cursiva</source>
        <translation>，斜体</translation>
    </message>
    <message>
        <source>, tachado</source>
        <translation>，删除线</translation>
    </message>
    <message>
        <source>, subrayado</source>
        <translation>，下划线</translation>
    </message>
    <message>
        <source>Sistema%1%2</source>
        <translation>系统%1%2</translation>
    </message>
</context>
<context>
    <name>VCFormula</name>
    <message>
        <source>Korlan</source>
        <translation>Korlan</translation>
    </message>
    <message>
        <source>JavaScript</source>
        <translation>JavaScript</translation>
    </message>
</context>
<context>
    <name>VCGestorDispositivosSerie</name>
    <message>
        <source>None</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Odd</source>
        <translation>奇校验</translation>
    </message>
    <message>
        <source>Even</source>
        <translation>偶校验</translation>
    </message>
    <message>
        <source>Mark</source>
        <translation>标记校验</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>空格校验</translation>
    </message>
    <message>
        <source>Hardware</source>
        <translation>硬件</translation>
    </message>
    <message>
        <source>Xon/Xoff</source>
        <translation>Xon/Xoff</translation>
    </message>
</context>
<context>
    <name>VCGestorMensajes</name>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Error cargando mensajes del servidor. Tamaño excesivo, no se han descargado todos.</source>
        <translation>加载服务器消息出错。内容过大，未全部下载。</translation>
    </message>
    <message>
        <source>Ha ocurrido %1 veces.</source>
        <translation>已发生 %1 次。</translation>
    </message>
</context>
<context>
    <name>VCGestorPaletas</name>
    <message>
        <source>Texto ventana</source>
        <translation>窗口文本</translation>
    </message>
    <message>
        <source>Boton</source>
        <translation>按钮</translation>
    </message>
    <message>
        <source>Luz</source>
        <translation>亮色</translation>
    </message>
    <message>
        <source>Media luz</source>
        <translation>中亮色</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>暗色</translation>
    </message>
    <message>
        <source>Medio</source>
        <translation>中间色</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Texto brillante</source>
        <translation>高亮文本</translation>
    </message>
    <message>
        <source>Texto boton</source>
        <translation>按钮文本</translation>
    </message>
    <message>
        <source>Base</source>
        <translation>基色</translation>
    </message>
    <message>
        <source>Ventana</source>
        <translation>窗口</translation>
    </message>
    <message>
        <source>Sombra</source>
        <translation>阴影</translation>
    </message>
    <message>
        <source>Resaltado</source>
        <translation>选中背景</translation>
    </message>
    <message>
        <source>Texto resaltado</source>
        <translation>选中文本</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>链接</translation>
    </message>
    <message>
        <source>Enlace visitado</source>
        <translation>已访问链接</translation>
    </message>
    <message>
        <source>Base alternativo</source>
        <translation>交替基色</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Base tooltip</source>
        <translation>提示背景</translation>
    </message>
    <message>
        <source>Texto tooltip</source>
        <translation>提示文本</translation>
    </message>
    <message>
        <source>%1%2%3</source>
        <translation>%1%2%3</translation>
    </message>
</context>
<context>
    <name>VCGestorTcpServer</name>
    <message>
        <source>Protocolo %1: puerto %2 fuera de rango</source>
        <translation>协议 %1：端口 %2 超出范围</translation>
    </message>
    <message>
        <source>Protocolo %1: puerto %2 ya ocupado</source>
        <translation>协议 %1：端口 %2 已被占用</translation>
    </message>
    <message>
        <source>No se puede arrancar el servidor %1: %2</source>
        <translation>无法启动服务器 %1：%2</translation>
    </message>
</context>
<context>
    <name>VCImagen</name>
    <message>
        <source>Monocromo (1bpp)</source>
        <translation>单色 (1bpp)</translation>
    </message>
    <message>
        <source>Paleta personalizada (8bpp)</source>
        <translation>自定义调色板 (8bpp)</translation>
    </message>
    <message>
        <source>RGB (32bpp)</source>
        <translation>RGB (32bpp)</translation>
    </message>
    <message>
        <source>RGB con transparencia (32bpp)</source>
        <translation>带透明度的 RGB (32bpp)</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>图像</translation>
    </message>
</context>
<context>
    <name>VCKorlanRootObjectForScript</name>
    <message>
        <source>No hay ficha seleccionada</source>
        <translation>未选择记录</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>无法读取所选记录</translation>
    </message>
    <message>
        <source>Proceso inexistente</source>
        <translation>过程不存在</translation>
    </message>
    <message>
        <source>No se ha establecido la tabla</source>
        <translation>尚未设置表</translation>
    </message>
    <message>
        <source>La tabla origen del proceso no es la actual</source>
        <translation>过程的源表不是当前表</translation>
    </message>
    <message>
        <source>No se puede lanzar un proceso de lista desde una ficha</source>
        <translation>不能从单条记录启动列表过程</translation>
    </message>
    <message>
        <source>%1.
Proceso %2 no ejecutado</source>
        <translation>%1。
过程 %2 未执行</translation>
    </message>
</context>
<context>
    <name>VCKrtlBlockingSocket</name>
    <message>
        <source>Comando de Ejecución</source>
        <translation>运行命令</translation>
    </message>
    <message>
        <source>Comando de Edición</source>
        <translation>编辑命令</translation>
    </message>
    <message>
        <source>Comando de Administración</source>
        <translation>管理命令</translation>
    </message>
    <message>
        <source>Comando de Disco</source>
        <translation>磁盘命令</translation>
    </message>
    <message>
        <source>Comando de Sistema</source>
        <translation>系统命令</translation>
    </message>
    <message>
        <source>Conectar con servidor pendiente de conectar a instancia</source>
        <translation>连接服务器，稍后连接实例</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de datos</source>
        <translation>连接服务器和数据实例</translation>
    </message>
    <message>
        <source>Conectar con servidor e instancia de aplicación</source>
        <translation>连接服务器和应用实例</translation>
    </message>
    <message>
        <source>Conectar con instancia de datos de un enganche previo sin instancia</source>
        <translation>在无实例的会话中连接数据实例</translation>
    </message>
    <message>
        <source>Conectar con instancia de aplicación de un enganche previo sin instancia</source>
        <translation>在无实例的会话中连接应用实例</translation>
    </message>
    <message>
        <source>Desconectar de instancia</source>
        <translation>断开实例</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de datos permitidas</source>
        <translation>获取允许的数据实例列表</translation>
    </message>
    <message>
        <source>Obtener lista de instancias de aplicación permitidas</source>
        <translation>获取允许的应用实例列表</translation>
    </message>
    <message>
        <source>Leer una ficha</source>
        <translation>读取记录</translation>
    </message>
    <message>
        <source>Leer múltiples fichas</source>
        <translation>读取多条记录</translation>
    </message>
    <message>
        <source>Bloquear una ficha</source>
        <translation>锁定记录</translation>
    </message>
    <message>
        <source>Bloquear y leer una ficha</source>
        <translation>锁定并读取记录</translation>
    </message>
    <message>
        <source>Bloquear y leer múltiples fichas</source>
        <translation>锁定并读取多条记录</translation>
    </message>
    <message>
        <source>Alta de ficha</source>
        <translation>新增记录</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>删除记录</translation>
    </message>
    <message>
        <source>Modificación de ficha bloqueada previamente</source>
        <translation>保存已锁定的记录</translation>
    </message>
    <message>
        <source>Modificación de ficha sin bloquear previamente</source>
        <translation>保存未锁定的记录</translation>
    </message>
    <message>
        <source>Obtener objeto del contenedor</source>
        <translation>从容器获取对象</translation>
    </message>
    <message>
        <source>Buscar posición por índice</source>
        <translation>按索引查找位置</translation>
    </message>
    <message>
        <source>Buscar ficha por índice</source>
        <translation>按索引查找记录</translation>
    </message>
    <message>
        <source>Buscar múltiples fichas por índice</source>
        <translation>按索引查找多条记录</translation>
    </message>
    <message>
        <source>Buscar y leer múltiples fichas</source>
        <translation>查找并读取多条记录</translation>
    </message>
    <message>
        <source>Buscar entre límites</source>
        <translation>按范围查找</translation>
    </message>
    <message>
        <source>Buscar por palabras</source>
        <translation>按词查找</translation>
    </message>
    <message>
        <source>Buscar por trozos</source>
        <translation>按片段查找</translation>
    </message>
    <message>
        <source>Iniciar transacción</source>
        <translation>开始事务</translation>
    </message>
    <message>
        <source>Finalizar transacción</source>
        <translation>结束事务</translation>
    </message>
    <message>
        <source>Abortar transacción</source>
        <translation>中止事务</translation>
    </message>
    <message>
        <source>Regenerar datos e índices de una tabla y su contenedor</source>
        <translation>重建表及其容器的数据和索引</translation>
    </message>
    <message>
        <source>Regenerar área de datos de una tabla</source>
        <translation>重建表的数据区</translation>
    </message>
    <message>
        <source>Obsoleta1</source>
        <translation>已废弃 1</translation>
    </message>
    <message>
        <source>Regenerar índices de una tabla</source>
        <translation>重建表的索引</translation>
    </message>
    <message>
        <source>Obsoleta2</source>
        <translation>已废弃 2</translation>
    </message>
    <message>
        <source>Devolver información de la tabla</source>
        <translation>获取表的信息</translation>
    </message>
    <message>
        <source>Leer una variable global</source>
        <translation>读取全局变量</translation>
    </message>
    <message>
        <source>Establecer una variable global</source>
        <translation>设置全局变量</translation>
    </message>
    <message>
        <source>Obsoleta3</source>
        <translation>已废弃 3</translation>
    </message>
    <message>
        <source>Controlar refresco del cliente</source>
        <translation>控制客户端刷新</translation>
    </message>
    <message>
        <source>Buscar entre límites en una tabla</source>
        <translation>在表中按范围查找</translation>
    </message>
    <message>
        <source>Obtener múltiples objetos del contenedor</source>
        <translation>从容器获取多个对象</translation>
    </message>
    <message>
        <source>Buscar tabla completa</source>
        <translation>查找整个表</translation>
    </message>
    <message>
        <source>Buscar campos iguales</source>
        <translation>查找相同字段</translation>
    </message>
    <message>
        <source>Buscar campo entre límites</source>
        <translation>按范围查找字段</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice</source>
        <translation>按索引查找并锁定记录</translation>
    </message>
    <message>
        <source>Comprobar índice de clave única</source>
        <translation>检查唯一键索引</translation>
    </message>
    <message>
        <source>Comprobar enganche activo</source>
        <translation>检查会话是否有效</translation>
    </message>
    <message>
        <source>Ejecutar función remota</source>
        <translation>执行远程函数</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en el servidor</source>
        <translation>在服务器上执行无来源的过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en el servidor</source>
        <translation>在服务器上执行记录过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en el servidor</source>
        <translation>在服务器上执行列表过程</translation>
    </message>
    <message>
        <source>Obtener información del usuario en curso</source>
        <translation>获取当前用户信息</translation>
    </message>
    <message>
        <source>Regenerar índice complejo</source>
        <translation>重建复合索引</translation>
    </message>
    <message>
        <source>Buscar ficha por índice complejo</source>
        <translation>按复合索引查找记录</translation>
    </message>
    <message>
        <source>Buscar y leer ficha por índice complejo</source>
        <translation>按复合索引查找并读取记录</translation>
    </message>
    <message>
        <source>Buscar y bloquear ficha por índice complejo</source>
        <translation>按复合索引查找并锁定记录</translation>
    </message>
    <message>
        <source>Buscar entre límites por índice compejo</source>
        <translation>按复合索引的范围查找</translation>
    </message>
    <message>
        <source>Buscar por palabras por índice complejo</source>
        <translation>按复合索引的词查找</translation>
    </message>
    <message>
        <source>Buscar por trozos por índice complejo</source>
        <translation>按复合索引的片段查找</translation>
    </message>
    <message>
        <source>Obtener número de operaciones de la transacción</source>
        <translation>获取事务的操作数</translation>
    </message>
    <message>
        <source>Ejecutar proceso sin origen en 4º plano en el servidor</source>
        <translation>在服务器后台执行无来源的过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen ficha en 4º plano en el servidor</source>
        <translation>在服务器后台执行记录过程</translation>
    </message>
    <message>
        <source>Ejecutar proceso origen lista en 4º plano en el servidor</source>
        <translation>在服务器后台执行列表过程</translation>
    </message>
    <message>
        <source>Ejecutar búsqueda en el servidor</source>
        <translation>在服务器上执行查找</translation>
    </message>
    <message>
        <source>Calcular fórmula por cada elemento de una lista</source>
        <translation>对列表的每个元素计算公式</translation>
    </message>
    <message>
        <source>Procesar request http</source>
        <translation>处理 HTTP 请求</translation>
    </message>
    <message>
        <source>Conectar con servidor para desarrollar</source>
        <translation>连接服务器进行开发</translation>
    </message>
    <message>
        <source>Validar el enganche para desarrollar</source>
        <translation>验证开发会话</translation>
    </message>
    <message>
        <source>Crear solución</source>
        <translation>创建解决方案</translation>
    </message>
    <message>
        <source>Cargar solución</source>
        <translation>加载解决方案</translation>
    </message>
    <message>
        <source>Cargar soluciones</source>
        <translation>加载所有解决方案</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de datos</source>
        <translation>打开并锁定数据项目</translation>
    </message>
    <message>
        <source>Abrir proyecto de datos</source>
        <translation>打开数据项目</translation>
    </message>
    <message>
        <source>Abrir y bloquear proyecto de aplicación</source>
        <translation>打开并锁定应用项目</translation>
    </message>
    <message>
        <source>Abrir proyecto de aplicación</source>
        <translation>打开应用项目</translation>
    </message>
    <message>
        <source>Guardar proyecto de datos</source>
        <translation>保存数据项目</translation>
    </message>
    <message>
        <source>Guardar proyecto de aplicación</source>
        <translation>保存应用项目</translation>
    </message>
    <message>
        <source>Deshacer desprotección de proyecto</source>
        <translation>撤销项目签出</translation>
    </message>
    <message>
        <source>Desconectar del servidor de deasarrollo</source>
        <translation>断开开发服务器</translation>
    </message>
    <message>
        <source>Eliminar solución</source>
        <translation>删除解决方案</translation>
    </message>
    <message>
        <source>Modificar solución</source>
        <translation>修改解决方案</translation>
    </message>
    <message>
        <source>Importar solución (paso 1)</source>
        <translation>导入解决方案（第 1 步）</translation>
    </message>
    <message>
        <source>Importar solución (paso 2)</source>
        <translation>导入解决方案（第 2 步）</translation>
    </message>
    <message>
        <source>Eliminar proyecto</source>
        <translation>删除项目</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>将文件附加到解决方案</translation>
    </message>
    <message>
        <source>Control de refresco del editor</source>
        <translation>控制编辑器刷新</translation>
    </message>
    <message>
        <source>Obtener fichero adjunto</source>
        <translation>获取附件</translation>
    </message>
    <message>
        <source>Conectar con servidor para importar solución compartida</source>
        <translation>连接服务器以导入共享解决方案</translation>
    </message>
    <message>
        <source>Conectar con servidor para administrar</source>
        <translation>连接服务器进行管理</translation>
    </message>
    <message>
        <source>Validar enganche para administrar</source>
        <translation>验证管理会话</translation>
    </message>
    <message>
        <source>Obtener información del servidor</source>
        <translation>获取服务器信息</translation>
    </message>
    <message>
        <source>Obtener usuarios</source>
        <translation>获取用户列表</translation>
    </message>
    <message>
        <source>Añadir usuario</source>
        <translation>添加用户</translation>
    </message>
    <message>
        <source>Obtener usuario</source>
        <translation>获取用户</translation>
    </message>
    <message>
        <source>Eliminar usuario</source>
        <translation>删除用户</translation>
    </message>
    <message>
        <source>Modificar usuario</source>
        <translation>修改用户</translation>
    </message>
    <message>
        <source>Obsoleta4</source>
        <translation>已废弃 4</translation>
    </message>
    <message>
        <source>Obtener grupos de usuarios</source>
        <translation>获取用户组列表</translation>
    </message>
    <message>
        <source>Añadir grupo de usuarios</source>
        <translation>添加用户组</translation>
    </message>
    <message>
        <source>Obtener grupo de usuarios</source>
        <translation>获取用户组</translation>
    </message>
    <message>
        <source>Eliminar grupo de usuarios</source>
        <translation>删除用户组</translation>
    </message>
    <message>
        <source>Modificar grupo de usuarios</source>
        <translation>修改用户组</translation>
    </message>
    <message>
        <source>comAdminSubredDir</source>
        <translation>获取子网列表</translation>
    </message>
    <message>
        <source>comAdminSubredAdd</source>
        <translation>添加子网</translation>
    </message>
    <message>
        <source>comAdminSubredGet</source>
        <translation>获取子网</translation>
    </message>
    <message>
        <source>comAdminSubredDel</source>
        <translation>删除子网</translation>
    </message>
    <message>
        <source>comAdminSubredMod</source>
        <translation>修改子网</translation>
    </message>
    <message>
        <source>Obtener instancias</source>
        <translation>获取实例列表</translation>
    </message>
    <message>
        <source>Añadir instancia de datos</source>
        <translation>添加数据实例</translation>
    </message>
    <message>
        <source>Obtener instancia de datos</source>
        <translation>获取数据实例</translation>
    </message>
    <message>
        <source>Eliminar instancia de datos</source>
        <translation>删除数据实例</translation>
    </message>
    <message>
        <source>Modificar instancia de datos</source>
        <translation>修改数据实例</translation>
    </message>
    <message>
        <source>Añadir instancia de aplicación</source>
        <translation>添加应用实例</translation>
    </message>
    <message>
        <source>Obtener instancia de aplicación</source>
        <translation>获取应用实例</translation>
    </message>
    <message>
        <source>Eliminar instancia de aplicación</source>
        <translation>删除应用实例</translation>
    </message>
    <message>
        <source>Modificar instancia de aplicación</source>
        <translation>修改应用实例</translation>
    </message>
    <message>
        <source>Obtener información de enganches</source>
        <translation>获取会话信息</translation>
    </message>
    <message>
        <source>Añadir carpeta compartida</source>
        <translation>添加共享文件夹</translation>
    </message>
    <message>
        <source>Obtener carpeta compartida</source>
        <translation>获取共享文件夹</translation>
    </message>
    <message>
        <source>Eliminar carpeta compartida</source>
        <translation>删除共享文件夹</translation>
    </message>
    <message>
        <source>Modificar carpeta compartida</source>
        <translation>修改共享文件夹</translation>
    </message>
    <message>
        <source>Obtener información de registro de ficheros</source>
        <translation>获取文件注册信息</translation>
    </message>
    <message>
        <source>Obtener información de transacciones</source>
        <translation>获取事务信息</translation>
    </message>
    <message>
        <source>Obtener información completa de una transacción</source>
        <translation>获取事务的完整信息</translation>
    </message>
    <message>
        <source>Desconectar el enganche de administrador</source>
        <translation>断开管理会话</translation>
    </message>
    <message>
        <source>Reiniciar instancia de datos</source>
        <translation>重启数据实例</translation>
    </message>
    <message>
        <source>Reiniciar instancia de aplicación</source>
        <translation>重启应用实例</translation>
    </message>
    <message>
        <source>Detener ejecución de instancia</source>
        <translation>停止实例</translation>
    </message>
    <message>
        <source>Reiniciar proyecto y sus instancias</source>
        <translation>重启项目及其实例</translation>
    </message>
    <message>
        <source>Obtener información de mensajes del sistema</source>
        <translation>获取系统消息信息</translation>
    </message>
    <message>
        <source>Resolver herencia de instancia sin resolver</source>
        <translation>解析实例的继承</translation>
    </message>
    <message>
        <source>Reiniciar solución</source>
        <translation>重启解决方案</translation>
    </message>
    <message>
        <source>Instalar solución</source>
        <translation>安装解决方案</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>更改密码</translation>
    </message>
    <message>
        <source>Comprobar si debe cambiar la contraseña</source>
        <translation>检查是否必须更改密码</translation>
    </message>
    <message>
        <source>Continuar ejecución de instancia</source>
        <translation>继续运行实例</translation>
    </message>
    <message>
        <source>Recibir mensajes del servidor</source>
        <translation>接收服务器消息</translation>
    </message>
    <message>
        <source>Comprobar permisos del usuario para la solución</source>
        <translation>检查用户对解决方案的权限</translation>
    </message>
    <message>
        <source>Obtener usuarios de un grupo</source>
        <translation>获取组内用户</translation>
    </message>
    <message>
        <source>Obtener todos los usuarios</source>
        <translation>获取所有用户</translation>
    </message>
    <message>
        <source>Comprobar usuario y contraseña</source>
        <translation>检查用户和密码</translation>
    </message>
    <message>
        <source>Obtener todas las soluciones</source>
        <translation>获取所有解决方案</translation>
    </message>
    <message>
        <source>Obtener las tareas</source>
        <translation>获取任务列表</translation>
    </message>
    <message>
        <source>Añadir tareas</source>
        <translation>添加任务</translation>
    </message>
    <message>
        <source>Obtener tareas</source>
        <translation>获取任务</translation>
    </message>
    <message>
        <source>Eliminar tareas</source>
        <translation>删除任务</translation>
    </message>
    <message>
        <source>Modificar tareas</source>
        <translation>修改任务</translation>
    </message>
    <message>
        <source>Obtener procesos asíncronos (en 4º plano)</source>
        <translation>获取后台过程</translation>
    </message>
    <message>
        <source>Obtener los procesos asíncronos (4º plano) del usuario</source>
        <translation>获取用户的后台过程</translation>
    </message>
    <message>
        <source>Conectar con servidor de disco</source>
        <translation>连接磁盘服务器</translation>
    </message>
    <message>
        <source>Validar el enganche de disco</source>
        <translation>验证磁盘会话</translation>
    </message>
    <message>
        <source>Obtener carpetas compartidas</source>
        <translation>获取共享文件夹列表</translation>
    </message>
    <message>
        <source>Obtener nombres de carpetas compartidas</source>
        <translation>获取共享文件夹名称</translation>
    </message>
    <message>
        <source>Obtener directorios de carpeta compartida</source>
        <translation>获取共享文件夹中的目录</translation>
    </message>
    <message>
        <source>Leer fichero de carpeta compartida</source>
        <translation>读取共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Escribir fichero de carpeta compartida</source>
        <translation>写入共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Eliminar fichero de carpeta compartida</source>
        <translation>删除共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Eliminar múltiples ficheros de carpeta compartida</source>
        <translation>删除共享文件夹中的多个文件</translation>
    </message>
    <message>
        <source>Renombrar fichero de carpeta compartida</source>
        <translation>重命名共享文件夹中的文件</translation>
    </message>
    <message>
        <source>Crear directorio de carpeta compartida</source>
        <translation>在共享文件夹中创建目录</translation>
    </message>
    <message>
        <source>Eliminar directorio de carpeta compartida</source>
        <translation>删除共享文件夹中的目录</translation>
    </message>
    <message>
        <source>Renombrar directorio de carpeta compartida</source>
        <translation>重命名共享文件夹中的目录</translation>
    </message>
    <message>
        <source>Desconectarde de carpeta compartida</source>
        <translation>断开共享文件夹</translation>
    </message>
    <message>
        <source>Obtener atributos del fichero de carpeta compartida</source>
        <translation>获取共享文件夹中文件的属性</translation>
    </message>
    <message>
        <source>MultiOn</source>
        <translation>MultiOn</translation>
    </message>
    <message>
        <source>MultiOff</source>
        <translation>MultiOff</translation>
    </message>
    <message>
        <source>Ok</source>
        <translation>正常</translation>
    </message>
    <message>
        <source>Error de socket en conexión TCP</source>
        <translation>TCP 连接套接字错误</translation>
    </message>
    <message>
        <source>Error en la finalización de comando</source>
        <translation>命令结束时出错</translation>
    </message>
    <message>
        <source>Error en comando</source>
        <translation>命令出错</translation>
    </message>
    <message>
        <source>Comando desconocido</source>
        <translation>未知命令</translation>
    </message>
    <message>
        <source>Error en usuario y contraseña</source>
        <translation>用户或密码错误</translation>
    </message>
    <message>
        <source>Solución desconocida</source>
        <translation>未知的解决方案</translation>
    </message>
    <message>
        <source>Proyecto desconocido</source>
        <translation>未知的项目</translation>
    </message>
    <message>
        <source>Ya existe el elemento</source>
        <translation>元素已存在</translation>
    </message>
    <message>
        <source>No existe el elemento</source>
        <translation>元素不存在</translation>
    </message>
    <message>
        <source>El testigo del enganche es incorrecto</source>
        <translation>会话令牌不正确</translation>
    </message>
    <message>
        <source>No está autorizado a realizar la operación, compruebe permisos</source>
        <translation>您无权执行此操作，请检查权限</translation>
    </message>
    <message>
        <source>Error en la operación</source>
        <translation>操作出错</translation>
    </message>
    <message>
        <source>El proyecto está bloqueado previamente por otro usuario</source>
        <translation>项目已被其他用户锁定</translation>
    </message>
    <message>
        <source>El proyecto no ha sido bloqueado</source>
        <translation>项目未被锁定</translation>
    </message>
    <message>
        <source>Instancia desconocida</source>
        <translation>未知的实例</translation>
    </message>
    <message>
        <source>Tabla desconocida</source>
        <translation>未知的表</translation>
    </message>
    <message>
        <source>Índice desconocido</source>
        <translation>未知的索引</translation>
    </message>
    <message>
        <source>Campo desconocido</source>
        <translation>未知的字段</translation>
    </message>
    <message>
        <source>Transacción desconocida</source>
        <translation>未知的事务</translation>
    </message>
    <message>
        <source>La ficha está bloqueada previamente por otro usuario o proceso</source>
        <translation>记录已被其他用户或过程锁定</translation>
    </message>
    <message>
        <source>La ficha no puede eliminarse porque tiene registros plurales que deben eliminarse previamente</source>
        <translation>无法删除该记录，必须先删除其明细记录</translation>
    </message>
    <message>
        <source>La ficha no existe en la base de datos, puede haber sido borrada</source>
        <translation>数据库中没有该记录，可能已被删除</translation>
    </message>
    <message>
        <source>Otro usuario ha modificado el mismo campo previamente</source>
        <translation>其他用户已修改同一字段</translation>
    </message>
    <message>
        <source>Error de lectura de disco</source>
        <translation>磁盘读取错误</translation>
    </message>
    <message>
        <source>Error de escritura de disco</source>
        <translation>磁盘写入错误</translation>
    </message>
    <message>
        <source>No se ha retornado posición de la ficha</source>
        <translation>未返回记录位置</translation>
    </message>
    <message>
        <source>Instancia con enganches: cierre conexiones antes de realizar de nuevo la operación</source>
        <translation>实例仍有会话：请先关闭连接再重试</translation>
    </message>
    <message>
        <source>Instancia bloqueada previamente</source>
        <translation>实例已被锁定</translation>
    </message>
    <message>
        <source>No se puede eliminar el usuario ya que tiene enganches</source>
        <translation>无法删除用户，因为仍有会话</translation>
    </message>
    <message>
        <source>Se ha deshecho la transacción por encontrar una ficha bloqueada previamente</source>
        <translation>因遇到已锁定的记录，事务已被撤销</translation>
    </message>
    <message>
        <source>No se ha podido conectar con el servidor</source>
        <translation>无法连接服务器</translation>
    </message>
    <message>
        <source>El código de la ficha ya existe en la tabla</source>
        <translation>表中已存在该记录代码</translation>
    </message>
    <message>
        <source>El código de la ficha no es válido</source>
        <translation>记录代码无效</translation>
    </message>
    <message>
        <source>La clave de la ficha ya existe en el índice</source>
        <translation>索引中已存在该记录的键</translation>
    </message>
    <message>
        <source>El registro que se trata de bloquear ya no existe</source>
        <translation>要锁定的记录已不存在</translation>
    </message>
    <message>
        <source>El trigger de la ficha ha retornado error y se cancela la operación</source>
        <translation>记录触发器返回错误，操作已取消</translation>
    </message>
    <message>
        <source>El elemento no existe</source>
        <translation>元素不存在</translation>
    </message>
    <message>
        <source>Hay proyectos con instancias y no se puede realizar la operación</source>
        <translation>有带实例的项目，无法执行该操作</translation>
    </message>
    <message>
        <source>No se puede ejecutar el proceso</source>
        <translation>无法执行过程</translation>
    </message>
    <message>
        <source>El proceso no coincide con el origen y no se puede ejecutar</source>
        <translation>过程与来源不符，无法执行</translation>
    </message>
    <message>
        <source>Desconocido</source>
        <translation>未知</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión anterior no soportada</source>
        <translation>所连接组件的版本过旧，不受支持</translation>
    </message>
    <message>
        <source>El componente con el que se conecta es de una versión distinta no soportada</source>
        <translation>所连接组件的版本不同，不受支持</translation>
    </message>
    <message>
        <source>La instancia está siendo usada por otras instancias y no se puede realizar la operación</source>
        <translation>该实例正被其他实例使用，无法执行该操作</translation>
    </message>
    <message>
        <source>No se puede eliminar el enganche ya que tiene procesos en curso</source>
        <translation>会话有正在运行的过程，无法结束</translation>
    </message>
    <message>
        <source>El usuario ha sido bloqueado por no introducir la contraseña correctamente</source>
        <translation>因多次输入错误密码，用户已被锁定</translation>
    </message>
    <message>
        <source>No se puede crear la solución, compruebe permisos de grupo y de disco en el servidor</source>
        <translation>无法创建解决方案，请检查组权限和服务器磁盘权限</translation>
    </message>
    <message>
        <source>La carpeta contiene instancias de datos y no se puede realizar la operación</source>
        <translation>文件夹含有数据实例，无法执行该操作</translation>
    </message>
    <message>
        <source>La ficha no ha sido modificada</source>
        <translation>记录未被修改</translation>
    </message>
    <message>
        <source>El fichero está siendo usado en instancias y no se puede realizar la operación</source>
        <translation>文件正被实例使用，无法执行该操作</translation>
    </message>
    <message>
        <source>Transacción deshecha por programación</source>
        <translation>事务已由程序撤销</translation>
    </message>
    <message>
        <source>La transacción no ha podido finalizar</source>
        <translation>事务无法完成</translation>
    </message>
    <message>
        <source>La instancia tiene procesos ejecutándose y no se puede realizar la operación</source>
        <translation>实例有正在运行的过程，无法执行该操作</translation>
    </message>
    <message>
        <source>El servidor no ha podido bloquear las tablas debido a procesos en marcha y no se puede realizar la operación</source>
        <translation>由于有正在运行的过程，服务器无法锁定表，操作无法执行</translation>
    </message>
    <message>
        <source>No se ha podido realizar la copia de seguridad</source>
        <translation>无法完成备份</translation>
    </message>
    <message>
        <source>No se ha podido realizar la búsqueda</source>
        <translation>无法完成查找</translation>
    </message>
    <message>
        <source>Tarea en ejecución</source>
        <translation>任务正在执行</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Gui</source>
        <translation>图形界面</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Param1</source>
        <translation>参数 1</translation>
    </message>
    <message>
        <source>Param2</source>
        <translation>参数 2</translation>
    </message>
    <message>
        <source>KRTL</source>
        <translation>KRTL</translation>
    </message>
</context>
<context>
    <name>VCKrtlClientSocket</name>
    <message>
        <source>¡Atención! No se ha podido conectar al servidor %1</source>
        <translation>注意！无法连接服务器 %1</translation>
    </message>
    <message>
        <source>Su certificado no es el que se aceptó al entrar. Cierre el programa y vuelva a entrar para aceptar el nuevo</source>
        <translation>其证书不是登录时接受的证书。请关闭程序并重新登录以接受新证书</translation>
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
    <message>
        <source>Enviando %1 al servidor %2</source>
        <translation>正在将 %1 发送到服务器 %2</translation>
    </message>
    <message>
        <source>No se puede abrir fichero %1</source>
        <translation>无法打开文件 %1</translation>
    </message>
    <message>
        <source>Importar solución paso 2</source>
        <translation>导入解决方案，第 2 步</translation>
    </message>
    <message>
        <source>Adjuntar fichero a solución</source>
        <translation>将文件附加到解决方案</translation>
    </message>
    <message>
        <source>Instalar proyectos</source>
        <translation>安装项目</translation>
    </message>
    <message>
        <source>%1 tiene desprotegido ahora el proyecto %2. Aquí ya no se puede cambiar ni guardar.</source>
        <translation>%1 现已签出项目 %2。此处无法再更改或保存它。</translation>
    </message>
    <message>
        <source>Sus cambios están en %1
Para recuperarlos, ábralo con &quot;Ver el contenido de un archivo&quot;, del menú &quot;Solución&quot;.</source>
        <translation>您的更改保存在 %1
要找回它们，请用“解决方案”菜单中的“查看归档内容”打开该文件。</translation>
    </message>
</context>
<context>
    <name>VCMapInfoAction</name>
    <message>
        <source>.Genérico</source>
        <translation>.通用</translation>
    </message>
</context>
<context>
    <name>VCMapInfoCalculoInforme</name>
    <message>
        <source>.Inicio de informe</source>
        <translation>.报表开始</translation>
    </message>
</context>
<context>
    <name>VCMapInfoInforme</name>
    <message>
        <source>Por defecto</source>
        <translation>默认</translation>
    </message>
</context>
<context>
    <name>VCMapObjeto</name>
    <message>
        <source>Acción</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>ACCION</source>
        <translation>ACTION</translation>
    </message>
    <message>
        <source>Actualización</source>
        <translation>更新</translation>
    </message>
    <message>
        <source>Actualizaciones</source>
        <translation>更新</translation>
    </message>
    <message>
        <source>ACTUALIZA</source>
        <translation>UPDATE</translation>
    </message>
    <message>
        <source>Agrupamiento</source>
        <translation>分组</translation>
    </message>
    <message>
        <source>Agrupamientos</source>
        <translation>分组</translation>
    </message>
    <message>
        <source>AGRUPAMIENTO</source>
        <translation>GROUP</translation>
    </message>
    <message>
        <source>Alternador de lista</source>
        <translation>列表切换器</translation>
    </message>
    <message>
        <source>Alternadores de lista</source>
        <translation>列表切换器</translation>
    </message>
    <message>
        <source>ALTERNADORLISTA</source>
        <translation>LISTSWITCHER</translation>
    </message>
    <message>
        <source>Árbol visor de tablas</source>
        <translation>表树</translation>
    </message>
    <message>
        <source>Árboles visores de tablas</source>
        <translation>表树</translation>
    </message>
    <message>
        <source>ARBOL</source>
        <translation>TREE</translation>
    </message>
    <message>
        <source>AuxModel</source>
        <translation>辅助模型</translation>
    </message>
    <message>
        <source>AuxModels</source>
        <translation>辅助模型</translation>
    </message>
    <message>
        <source>AUXMODEL</source>
        <translation>AUXMODEL</translation>
    </message>
    <message>
        <source>Bloc de formularios</source>
        <translation>表单簿</translation>
    </message>
    <message>
        <source>Blocs de formularios</source>
        <translation>表单簿</translation>
    </message>
    <message>
        <source>BLOC</source>
        <translation>FORMPAD</translation>
    </message>
    <message>
        <source>Búsqueda</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Busquedas</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>BUSQUEDA</source>
        <translation>SEARCH</translation>
    </message>
    <message>
        <source>Cálculo</source>
        <translation>计算</translation>
    </message>
    <message>
        <source>Cálculos</source>
        <translation>计算</translation>
    </message>
    <message>
        <source>CALCULO</source>
        <translation>CALCULATION</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>CAMPO</source>
        <translation>FIELD</translation>
    </message>
    <message>
        <source>Casillero</source>
        <translation>卡片视图</translation>
    </message>
    <message>
        <source>Casilleros</source>
        <translation>卡片视图</translation>
    </message>
    <message>
        <source>CASILLERO</source>
        <translation>CARDVIEW</translation>
    </message>
    <message>
        <source>Cesta</source>
        <translation>收集篮</translation>
    </message>
    <message>
        <source>Cestas</source>
        <translation>收集篮</translation>
    </message>
    <message>
        <source>CESTA</source>
        <translation>BASKET</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>图表</translation>
    </message>
    <message>
        <source>Gráficos</source>
        <translation>图表</translation>
    </message>
    <message>
        <source>GRAFICO</source>
        <translation>CHART</translation>
    </message>
    <message>
        <source>Cola</source>
        <translation>队列</translation>
    </message>
    <message>
        <source>Colas</source>
        <translation>队列</translation>
    </message>
    <message>
        <source>COLA</source>
        <translation>QUEUE</translation>
    </message>
    <message>
        <source>Columna</source>
        <translation>列</translation>
    </message>
    <message>
        <source>Columnas</source>
        <translation>列</translation>
    </message>
    <message>
        <source>COLUMNA</source>
        <translation>COLUMN</translation>
    </message>
    <message>
        <source>ComboView</source>
        <translation>组合视图</translation>
    </message>
    <message>
        <source>ComboViews</source>
        <translation>组合视图</translation>
    </message>
    <message>
        <source>COMBOVIEW</source>
        <translation>COMBOVIEW</translation>
    </message>
    <message>
        <source>Componente actualización</source>
        <translation>更新组件</translation>
    </message>
    <message>
        <source>Componentes actualización</source>
        <translation>更新组件</translation>
    </message>
    <message>
        <source>COMPACT</source>
        <translation>UPDATECOMP</translation>
    </message>
    <message>
        <source>Componente busqueda</source>
        <translation>查找组件</translation>
    </message>
    <message>
        <source>Componentes busqueda</source>
        <translation>查找组件</translation>
    </message>
    <message>
        <source>COMPBUS</source>
        <translation>SEARCHCOMP</translation>
    </message>
    <message>
        <source>Condición de estilo</source>
        <translation>样式条件</translation>
    </message>
    <message>
        <source>Condiciones de estilo</source>
        <translation>样式条件</translation>
    </message>
    <message>
        <source>CONDESTILO</source>
        <translation>STYLECOND</translation>
    </message>
    <message>
        <source>Constante</source>
        <translation>常量</translation>
    </message>
    <message>
        <source>Constantes</source>
        <translation>常量</translation>
    </message>
    <message>
        <source>CONSTANTE</source>
        <translation>CONSTANT</translation>
    </message>
    <message>
        <source>Control</source>
        <translation>控件</translation>
    </message>
    <message>
        <source>Controles</source>
        <translation>控件</translation>
    </message>
    <message>
        <source>CONTROL</source>
        <translation>CONTROL</translation>
    </message>
    <message>
        <source>ViewFlow</source>
        <translation>封面流</translation>
    </message>
    <message>
        <source>ViewFlows</source>
        <translation>封面流</translation>
    </message>
    <message>
        <source>FLOW</source>
        <translation>FLOW</translation>
    </message>
    <message>
        <source>Demonio</source>
        <translation>守护程序</translation>
    </message>
    <message>
        <source>Demonios</source>
        <translation>守护程序</translation>
    </message>
    <message>
        <source>DEMONIO</source>
        <translation>DAEMON</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Dibujos</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>DIBUJO</source>
        <translation>PICTURE</translation>
    </message>
    <message>
        <source>Dispositivo serie</source>
        <translation>串行设备</translation>
    </message>
    <message>
        <source>Dispositivos serie</source>
        <translation>串行设备</translation>
    </message>
    <message>
        <source>SERIAL</source>
        <translation>SERIAL</translation>
    </message>
    <message>
        <source>Librería externa</source>
        <translation>外部库</translation>
    </message>
    <message>
        <source>Librerías externas</source>
        <translation>外部库</translation>
    </message>
    <message>
        <source>DLL</source>
        <translation>DLL</translation>
    </message>
    <message>
        <source>Función de librería externa</source>
        <translation>外部库函数</translation>
    </message>
    <message>
        <source>Funciones de librería externa</source>
        <translation>外部库函数</translation>
    </message>
    <message>
        <source>LIBFUNC</source>
        <translation>LIBFUNC</translation>
    </message>
    <message>
        <source>Parámetro de función</source>
        <translation>函数参数</translation>
    </message>
    <message>
        <source>Parámetros de función</source>
        <translation>函数参数</translation>
    </message>
    <message>
        <source>LIBFUNCPARAM</source>
        <translation>LIBFUNCPARAM</translation>
    </message>
    <message>
        <source>Dock</source>
        <translation>停靠面板</translation>
    </message>
    <message>
        <source>Docks</source>
        <translation>停靠面板</translation>
    </message>
    <message>
        <source>DOCK</source>
        <translation>DOCK</translation>
    </message>
    <message>
        <source>Drop</source>
        <translation>拖放</translation>
    </message>
    <message>
        <source>Drops</source>
        <translation>拖放</translation>
    </message>
    <message>
        <source>DROP</source>
        <translation>DROP</translation>
    </message>
    <message>
        <source>Eje</source>
        <translation>坐标轴</translation>
    </message>
    <message>
        <source>Ejes</source>
        <translation>坐标轴</translation>
    </message>
    <message>
        <source>EJE</source>
        <translation>AXIS</translation>
    </message>
    <message>
        <source>Encarpetado de histórico</source>
        <translation>历史记录文件夹</translation>
    </message>
    <message>
        <source>Encarpetados de histórico</source>
        <translation>历史记录文件夹</translation>
    </message>
    <message>
        <source>ENCARPETADO</source>
        <translation>FOLDER</translation>
    </message>
    <message>
        <source>Esquema</source>
        <translation>关系图</translation>
    </message>
    <message>
        <source>Esquemas</source>
        <translation>关系图</translation>
    </message>
    <message>
        <source>ESQUEMA</source>
        <translation>DIAGRAM</translation>
    </message>
    <message>
        <source>Ítem esquema</source>
        <translation>关系图项</translation>
    </message>
    <message>
        <source>Ítems esquema</source>
        <translation>关系图项</translation>
    </message>
    <message>
        <source>ITEMESQUEMA</source>
        <translation>DIAGRAMITEM</translation>
    </message>
    <message>
        <source>Conexión de evento</source>
        <translation>事件连接</translation>
    </message>
    <message>
        <source>Conexiones de eventos</source>
        <translation>事件连接</translation>
    </message>
    <message>
        <source>EVENTOCONNECT</source>
        <translation>EVENTCONNECT</translation>
    </message>
    <message>
        <source>Manejador de evento</source>
        <translation>事件处理器</translation>
    </message>
    <message>
        <source>Manejadores de eventos</source>
        <translation>事件处理器</translation>
    </message>
    <message>
        <source>MEVENTO</source>
        <translation>HANDLER</translation>
    </message>
    <message>
        <source>Extensión de ficha</source>
        <translation>记录扩展</translation>
    </message>
    <message>
        <source>Extensiones de fichas</source>
        <translation>记录扩展</translation>
    </message>
    <message>
        <source>FIEXT</source>
        <translation>EXTENSION</translation>
    </message>
    <message>
        <source>Fichero adjunto</source>
        <translation>附件</translation>
    </message>
    <message>
        <source>Ficheros adjuntos</source>
        <translation>附件</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>来源</translation>
    </message>
    <message>
        <source>Texto de estado</source>
        <translation>状态文本</translation>
    </message>
    <message>
        <source>Texto de tooltip</source>
        <translation>提示文本</translation>
    </message>
    <message>
        <source>Texto de ayuda</source>
        <translation>帮助文本</translation>
    </message>
    <message>
        <source>Texto de icono</source>
        <translation>图标文本</translation>
    </message>
    <message>
        <source>Icono</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>Tecla aceleradora</source>
        <translation>快捷键</translation>
    </message>
    <message>
        <source>Combinación de la tecla aceleradora</source>
        <translation>快捷键组合</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Formulario</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>对象</translation>
    </message>
    <message>
        <source>Objeto 1</source>
        <translation>对象 1</translation>
    </message>
    <message>
        <source>Objeto 2</source>
        <translation>对象 2</translation>
    </message>
    <message>
        <source>Objeto 3</source>
        <translation>对象 3</translation>
    </message>
    <message>
        <source>Objeto 4</source>
        <translation>对象 4</translation>
    </message>
    <message>
        <source>Objeto 5</source>
        <translation>对象 5</translation>
    </message>
    <message>
        <source>Objeto 6</source>
        <translation>对象 6</translation>
    </message>
    <message>
        <source>Objeto 7</source>
        <translation>对象 7</translation>
    </message>
    <message>
        <source>Objeto 8</source>
        <translation>对象 8</translation>
    </message>
    <message>
        <source>Objeto 9</source>
        <translation>对象 9</translation>
    </message>
    <message>
        <source>Objeto 10</source>
        <translation>对象 10</translation>
    </message>
    <message>
        <source>Objeto 11</source>
        <translation>对象 11</translation>
    </message>
    <message>
        <source>Objeto 12</source>
        <translation>对象 12</translation>
    </message>
    <message>
        <source>Objeto 13</source>
        <translation>对象 13</translation>
    </message>
    <message>
        <source>Objeto 14</source>
        <translation>对象 14</translation>
    </message>
    <message>
        <source>Objeto 15</source>
        <translation>对象 15</translation>
    </message>
    <message>
        <source>Objeto 16</source>
        <translation>对象 16</translation>
    </message>
    <message>
        <source>Campo enlazado</source>
        <translation>关联字段</translation>
    </message>
    <message>
        <source>Orden</source>
        <translation>顺序</translation>
    </message>
    <message>
        <source>Toolbar</source>
        <translation>工具栏</translation>
    </message>
    <message>
        <source>Posición de la toolbar</source>
        <translation>工具栏位置</translation>
    </message>
    <message>
        <source>Cambio de vista privado</source>
        <translation>私有视图切换</translation>
    </message>
    <message>
        <source>Timer (Milisegundos)</source>
        <translation>定时器（毫秒）</translation>
    </message>
    <message>
        <source>Ver botones +-</source>
        <translation>显示 +- 按钮</translation>
    </message>
    <message>
        <source>Ver imágenes</source>
        <translation>显示图片</translation>
    </message>
    <message>
        <source>Ver campo código</source>
        <translation>显示代码字段</translation>
    </message>
    <message>
        <source>Orden alfabético</source>
        <translation>字母顺序</translation>
    </message>
    <message>
        <source>Formulario alta</source>
        <translation>新增表单</translation>
    </message>
    <message>
        <source>Formulario modificación</source>
        <translation>编辑表单</translation>
    </message>
    <message>
        <source>Formulario baja</source>
        <translation>删除表单</translation>
    </message>
    <message>
        <source>Informe por defecto</source>
        <translation>默认报表</translation>
    </message>
    <message>
        <source>Tipo de menú de contexto</source>
        <translation>上下文菜单类型</translation>
    </message>
    <message>
        <source>Menú de contexto</source>
        <translation>上下文菜单</translation>
    </message>
    <message>
        <source>Nombre en QML</source>
        <translation>QML 中的名称</translation>
    </message>
    <message>
        <source>Modo de sincronización</source>
        <translation>同步方式</translation>
    </message>
    <message>
        <source>Proceso cargador lista</source>
        <translation>加载列表的过程</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>内容</translation>
    </message>
    <message>
        <source>Url imagen</source>
        <translation>图像网址</translation>
    </message>
    <message>
        <source>Cambios en ficha</source>
        <translation>记录中的更改</translation>
    </message>
    <message>
        <source>Fórmula filtro</source>
        <translation>筛选公式</translation>
    </message>
    <message>
        <source>Invertir lista</source>
        <translation>反转列表</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
    <message>
        <source>Variable</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>Reiniciar en</source>
        <translation>重新开始于</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>方式</translation>
    </message>
    <message>
        <source>Tipo de enlace</source>
        <translation>链接类型</translation>
    </message>
    <message>
        <source>Tabla estática enlazada</source>
        <translation>关联静态表</translation>
    </message>
    <message>
        <source>Tabla enlazada</source>
        <translation>关联表</translation>
    </message>
    <message>
        <source>Campo padre</source>
        <translation>父字段</translation>
    </message>
    <message>
        <source>Reservado 1</source>
        <translation>保留 1</translation>
    </message>
    <message>
        <source>Reservado 2</source>
        <translation>保留 2</translation>
    </message>
    <message>
        <source>Reservado 3</source>
        <translation>保留 3</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>类型</translation>
    </message>
    <message>
        <source>Tipo de objeto</source>
        <translation>对象类型</translation>
    </message>
    <message>
        <source>Formula</source>
        <translation>公式</translation>
    </message>
    <message>
        <source>Contenido inicial</source>
        <translation>初始内容</translation>
    </message>
    <message>
        <source>Longitud</source>
        <translation>长度</translation>
    </message>
    <message>
        <source>Decimales</source>
        <translation>小数位</translation>
    </message>
    <message>
        <source>Signo</source>
        <translation>符号</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Generar clave</source>
        <translation>生成键</translation>
    </message>
    <message>
        <source>Índice</source>
        <translation>索引</translation>
    </message>
    <message>
        <source>Partes comunes</source>
        <translation>公共部分</translation>
    </message>
    <message>
        <source>Dirección</source>
        <translation>方向</translation>
    </message>
    <message>
        <source>Enlace plural</source>
        <translation>明细链接</translation>
    </message>
    <message>
        <source>Modo de buscar</source>
        <translation>查找方式</translation>
    </message>
    <message>
        <source>Resolución</source>
        <translation>解析</translation>
    </message>
    <message>
        <source>Columnas / Filas</source>
        <translation>列 / 行</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>过程</translation>
    </message>
    <message>
        <source>Formulario de alta</source>
        <translation>新增表单</translation>
    </message>
    <message>
        <source>Formulario de modificación</source>
        <translation>编辑表单</translation>
    </message>
    <message>
        <source>Formulario de baja</source>
        <translation>删除表单</translation>
    </message>
    <message>
        <source>Barra de scroll</source>
        <translation>滚动条</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>表格</translation>
    </message>
    <message>
        <source>Título</source>
        <translation>标题</translation>
    </message>
    <message>
        <source>Fuente título</source>
        <translation>标题字体</translation>
    </message>
    <message>
        <source>Color título</source>
        <translation>标题颜色</translation>
    </message>
    <message>
        <source>Modo Leyenda</source>
        <translation>图例方式</translation>
    </message>
    <message>
        <source>Posición leyenda</source>
        <translation>图例位置</translation>
    </message>
    <message>
        <source>Fuente leyenda</source>
        <translation>图例字体</translation>
    </message>
    <message>
        <source>Color leyenda</source>
        <translation>图例颜色</translation>
    </message>
    <message>
        <source>Animación</source>
        <translation>动画</translation>
    </message>
    <message>
        <source>Duración animación (Milisegundos)</source>
        <translation>动画时长（毫秒）</translation>
    </message>
    <message>
        <source>Color fondo</source>
        <translation>背景颜色</translation>
    </message>
    <message>
        <source>Tema</source>
        <translation>主题</translation>
    </message>
    <message>
        <source>Máximo nº categorías</source>
        <translation>最大类别数</translation>
    </message>
    <message>
        <source>Ordenar por</source>
        <translation>排序依据</translation>
    </message>
    <message>
        <source>Formato numérico local</source>
        <translation>本地数字格式</translation>
    </message>
    <message>
        <source>Margen izquierdo</source>
        <translation>左边距</translation>
    </message>
    <message>
        <source>Margen derecho</source>
        <translation>右边距</translation>
    </message>
    <message>
        <source>Margen superior</source>
        <translation>上边距</translation>
    </message>
    <message>
        <source>Margen inferior</source>
        <translation>下边距</translation>
    </message>
    <message>
        <source>Prioridad</source>
        <translation>优先级</translation>
    </message>
    <message>
        <source>Ancho</source>
        <translation>宽度</translation>
    </message>
    <message>
        <source>Tipo de ancho</source>
        <translation>宽度类型</translation>
    </message>
    <message>
        <source>Ancho redimensionable</source>
        <translation>可调整宽度</translation>
    </message>
    <message>
        <source>Condición de visible</source>
        <translation>可见条件</translation>
    </message>
    <message>
        <source>Contenido cabecera</source>
        <translation>表头内容</translation>
    </message>
    <message>
        <source>Fuente texto cabecera</source>
        <translation>表头文本字体</translation>
    </message>
    <message>
        <source>Color texto cabecera</source>
        <translation>表头文本颜色</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto cabecera</source>
        <translation>表头文本水平对齐</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto cabecera</source>
        <translation>表头文本垂直对齐</translation>
    </message>
    <message>
        <source>Contenido cuerpo</source>
        <translation>表体内容</translation>
    </message>
    <message>
        <source>Icono cuerpo</source>
        <translation>表体图标</translation>
    </message>
    <message>
        <source>Fuente texto cuerpo</source>
        <translation>表体文本字体</translation>
    </message>
    <message>
        <source>Color texto cuerpo</source>
        <translation>表体文本颜色</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto cuerpo</source>
        <translation>表体文本水平对齐</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto cuerpo</source>
        <translation>表体文本垂直对齐</translation>
    </message>
    <message>
        <source>Multilineas cuerpo</source>
        <translation>表体多行</translation>
    </message>
    <message>
        <source>Acumulador cuerpo</source>
        <translation>表体累计</translation>
    </message>
    <message>
        <source>Editable cuerpo</source>
        <translation>表体可编辑</translation>
    </message>
    <message>
        <source>Condición para editar cuerpo</source>
        <translation>表体编辑条件</translation>
    </message>
    <message>
        <source>Tipo editor cuerpo</source>
        <translation>表体编辑器类型</translation>
    </message>
    <message>
        <source>Menú de edición cuerpo</source>
        <translation>表体编辑菜单</translation>
    </message>
    <message>
        <source>Formato numérico cuerpo</source>
        <translation>表体数字格式</translation>
    </message>
    <message>
        <source>Aspecto del dibujo</source>
        <translation>图片缩放方式</translation>
    </message>
    <message>
        <source>Contenido pie</source>
        <translation>表尾内容</translation>
    </message>
    <message>
        <source>Fuente texto pie</source>
        <translation>表尾文本字体</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto pie</source>
        <translation>表尾文本水平对齐</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto pie</source>
        <translation>表尾文本垂直对齐</translation>
    </message>
    <message>
        <source>Formato numérico pie</source>
        <translation>表尾数字格式</translation>
    </message>
    <message>
        <source>Decimales pie</source>
        <translation>表尾小数位</translation>
    </message>
    <message>
        <source>Tipo contenido pie</source>
        <translation>表尾内容类型</translation>
    </message>
    <message>
        <source>ToolTip</source>
        <translation>提示</translation>
    </message>
    <message>
        <source>Ficha extension</source>
        <translation>扩展记录</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>密码</translation>
    </message>
    <message>
        <source>Máscara</source>
        <translation>掩码</translation>
    </message>
    <message>
        <source>Tipo de menú de edición</source>
        <translation>编辑菜单类型</translation>
    </message>
    <message>
        <source>Valor incremento</source>
        <translation>步长</translation>
    </message>
    <message>
        <source>Tipo de botones</source>
        <translation>按钮类型</translation>
    </message>
    <message>
        <source>Prefijo</source>
        <translation>前缀</translation>
    </message>
    <message>
        <source>Sufijo</source>
        <translation>后缀</translation>
    </message>
    <message>
        <source>Número de decimales</source>
        <translation>小数位数</translation>
    </message>
    <message>
        <source>Autocompletar</source>
        <translation>自动完成</translation>
    </message>
    <message>
        <source>Modo de validar enlazado</source>
        <translation>关联验证方式</translation>
    </message>
    <message>
        <source>Vista de datos de lista</source>
        <translation>列表数据视图</translation>
    </message>
    <message>
        <source>Tabla apuntada</source>
        <translation>指向的表</translation>
    </message>
    <message>
        <source>Campo visible</source>
        <translation>可见字段</translation>
    </message>
    <message>
        <source>Asignar a contenido</source>
        <translation>赋给内容</translation>
    </message>
    <message>
        <source>Campo modificable</source>
        <translation>字段可修改</translation>
    </message>
    <message>
        <source>Icono nulo</source>
        <translation>空值图标</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>Color de texto</source>
        <translation>文本颜色</translation>
    </message>
    <message>
        <source>Condición</source>
        <translation>条件</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>值</translation>
    </message>
    <message>
        <source>Mezcla</source>
        <translation>组合方式</translation>
    </message>
    <message>
        <source>Condición activo</source>
        <translation>启用条件</translation>
    </message>
    <message>
        <source>Grupo índices</source>
        <translation>索引组</translation>
    </message>
    <message>
        <source>Índice complejo</source>
        <translation>复合索引</translation>
    </message>
    <message>
        <source>Todas las palabras</source>
        <translation>所有词</translation>
    </message>
    <message>
        <source>Límite inicial</source>
        <translation>下限</translation>
    </message>
    <message>
        <source>Límite final</source>
        <translation>上限</translation>
    </message>
    <message>
        <source>Fórmula de condición</source>
        <translation>条件公式</translation>
    </message>
    <message>
        <source>Color de fondo</source>
        <translation>背景颜色</translation>
    </message>
    <message>
        <source>Alto</source>
        <translation>高度</translation>
    </message>
    <message>
        <source>Posición X</source>
        <translation>X 位置</translation>
    </message>
    <message>
        <source>Posición Y</source>
        <translation>Y 位置</translation>
    </message>
    <message>
        <source>Seleccionable con Tab</source>
        <translation>可用 Tab 选中</translation>
    </message>
    <message>
        <source>Condición de activo</source>
        <translation>启用条件</translation>
    </message>
    <message>
        <source>Solo lectura</source>
        <translation>只读</translation>
    </message>
    <message>
        <source>Borde</source>
        <translation>边框</translation>
    </message>
    <message>
        <source>Tamaño del borde</source>
        <translation>边框大小</translation>
    </message>
    <message>
        <source>Color de primer plano</source>
        <translation>前景颜色</translation>
    </message>
    <message>
        <source>Color de base</source>
        <translation>基色</translation>
    </message>
    <message>
        <source>Color de botón</source>
        <translation>按钮颜色</translation>
    </message>
    <message>
        <source>Color texto de botón</source>
        <translation>按钮文本颜色</translation>
    </message>
    <message>
        <source>Fondo opaco</source>
        <translation>不透明背景</translation>
    </message>
    <message>
        <source>Alineamiento horizontal</source>
        <translation>水平对齐</translation>
    </message>
    <message>
        <source>Alineamiento vertical</source>
        <translation>垂直对齐</translation>
    </message>
    <message>
        <source>Multilineas</source>
        <translation>多行</translation>
    </message>
    <message>
        <source>Aspecto de dibujo</source>
        <translation>图片缩放方式</translation>
    </message>
    <message>
        <source>Campo objeto</source>
        <translation>对象字段</translation>
    </message>
    <message>
        <source>Orientación</source>
        <translation>方向</translation>
    </message>
    <message>
        <source>Barras de scroll</source>
        <translation>滚动条</translation>
    </message>
    <message>
        <source>Plano</source>
        <translation>扁平</translation>
    </message>
    <message>
        <source>Texto visible</source>
        <translation>文本可见</translation>
    </message>
    <message>
        <source>Opciones</source>
        <translation>选项</translation>
    </message>
    <message>
        <source>Estilos avanzados</source>
        <translation>高级样式</translation>
    </message>
    <message>
        <source>Tamaño de icono</source>
        <translation>图标大小</translation>
    </message>
    <message>
        <source>Botón por defecto</source>
        <translation>默认按钮</translation>
    </message>
    <message>
        <source>Barra de herramientas</source>
        <translation>工具栏</translation>
    </message>
    <message>
        <source>Estilos de texto</source>
        <translation>文本样式</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>格式</translation>
    </message>
    <message>
        <source>Alineación</source>
        <translation>对齐</translation>
    </message>
    <message>
        <source>Numeración y viñetas</source>
        <translation>编号和项目符号</translation>
    </message>
    <message>
        <source>Evento</source>
        <translation>事件</translation>
    </message>
    <message>
        <source>Tipo de layout</source>
        <translation>布局类型</translation>
    </message>
    <message>
        <source>Espaciado</source>
        <translation>间距</translation>
    </message>
    <message>
        <source>Tipo de espaciador</source>
        <translation>间隔类型</translation>
    </message>
    <message>
        <source>Ancho en layout</source>
        <translation>布局中的宽度</translation>
    </message>
    <message>
        <source>Alto en layout</source>
        <translation>布局中的高度</translation>
    </message>
    <message>
        <source>Tipo de menú de botón</source>
        <translation>按钮菜单类型</translation>
    </message>
    <message>
        <source>Menú de botón</source>
        <translation>按钮菜单</translation>
    </message>
    <message>
        <source>Valor nominal</source>
        <translation>标称值</translation>
    </message>
    <message>
        <source>Valor crítico</source>
        <translation>临界值</translation>
    </message>
    <message>
        <source>Formato local</source>
        <translation>本地格式</translation>
    </message>
    <message>
        <source>Modo de carga</source>
        <translation>加载方式</translation>
    </message>
    <message>
        <source>Campo objeto texto</source>
        <translation>文本对象字段</translation>
    </message>
    <message>
        <source>Campo objeto dibujo</source>
        <translation>图片对象字段</translation>
    </message>
    <message>
        <source>Borde izquierdo</source>
        <translation>左边框</translation>
    </message>
    <message>
        <source>Borde derecho</source>
        <translation>右边框</translation>
    </message>
    <message>
        <source>Borde arriba</source>
        <translation>上边框</translation>
    </message>
    <message>
        <source>Borde abajo</source>
        <translation>下边框</translation>
    </message>
    <message>
        <source>Multilíneas</source>
        <translation>多行</translation>
    </message>
    <message>
        <source>Altura variable</source>
        <translation>可变高度</translation>
    </message>
    <message>
        <source>Puede partirse</source>
        <translation>可拆分</translation>
    </message>
    <message>
        <source>Evitar ser último al partir sección</source>
        <translation>拆分区段时避免成为最后一个</translation>
    </message>
    <message>
        <source>Tipo de figura</source>
        <translation>图形类型</translation>
    </message>
    <message>
        <source>Tamaño de línea</source>
        <translation>线条大小</translation>
    </message>
    <message>
        <source>Tipo de código de barras</source>
        <translation>条形码类型</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>图像</translation>
    </message>
    <message>
        <source>Configuración WIN</source>
        <translation>WIN 设置</translation>
    </message>
    <message>
        <source>Configuración POSIX</source>
        <translation>POSIX 设置</translation>
    </message>
    <message>
        <source>Convención</source>
        <translation>调用约定</translation>
    </message>
    <message>
        <source>Retorno</source>
        <translation>返回值</translation>
    </message>
    <message>
        <source>Posición</source>
        <translation>位置</translation>
    </message>
    <message>
        <source>Modo de aparcar</source>
        <translation>停靠方式</translation>
    </message>
    <message>
        <source>Condición de visible inicial</source>
        <translation>初始可见条件</translation>
    </message>
    <message>
        <source>Tipo ventana</source>
        <translation>窗口类型</translation>
    </message>
    <message>
        <source>Tabla origen</source>
        <translation>源表</translation>
    </message>
    <message>
        <source>Tipo categoria</source>
        <translation>类别类型</translation>
    </message>
    <message>
        <source>Etiquetas visibles</source>
        <translation>标签可见</translation>
    </message>
    <message>
        <source>Fuente etiquetas</source>
        <translation>标签字体</translation>
    </message>
    <message>
        <source>Color etiquetas</source>
        <translation>标签颜色</translation>
    </message>
    <message>
        <source>Ángulo etiquetas</source>
        <translation>标签角度</translation>
    </message>
    <message>
        <source>Prefijo etiquetas</source>
        <translation>标签前缀</translation>
    </message>
    <message>
        <source>Sufijo etiquetas</source>
        <translation>标签后缀</translation>
    </message>
    <message>
        <source>Decimales etiquetas</source>
        <translation>标签小数位</translation>
    </message>
    <message>
        <source>Máscara fecha etiquetas</source>
        <translation>标签日期掩码</translation>
    </message>
    <message>
        <source>Estilo línea</source>
        <translation>线条样式</translation>
    </message>
    <message>
        <source>Color linea</source>
        <translation>线条颜色</translation>
    </message>
    <message>
        <source>Tamaño línea</source>
        <translation>线条大小</translation>
    </message>
    <message>
        <source>Número líneas rejilla</source>
        <translation>网格线数</translation>
    </message>
    <message>
        <source>Estilo línea rejilla</source>
        <translation>网格线样式</translation>
    </message>
    <message>
        <source>Color rejilla</source>
        <translation>网格颜色</translation>
    </message>
    <message>
        <source>Tamaño línea rejilla</source>
        <translation>网格线大小</translation>
    </message>
    <message>
        <source>Número líneas menores</source>
        <translation>次要线数</translation>
    </message>
    <message>
        <source>Estilo línea menor</source>
        <translation>次要线样式</translation>
    </message>
    <message>
        <source>Color línea menor</source>
        <translation>次要线颜色</translation>
    </message>
    <message>
        <source>Tamaño línea menor</source>
        <translation>次要线大小</translation>
    </message>
    <message>
        <source>Alineamiento</source>
        <translation>对齐</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>反转</translation>
    </message>
    <message>
        <source>Imagen de fondo</source>
        <translation>背景图像</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Posición Z</source>
        <translation>Z 位置</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Color de fuente</source>
        <translation>字体颜色</translation>
    </message>
    <message>
        <source>Color de línea</source>
        <translation>线条颜色</translation>
    </message>
    <message>
        <source>Grosor de línea</source>
        <translation>线条粗细</translation>
    </message>
    <message>
        <source>Señal</source>
        <translation>信号</translation>
    </message>
    <message>
        <source>Lenguaje</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>Script</source>
        <translation>脚本</translation>
    </message>
    <message>
        <source>Campo Puntero</source>
        <translation>指针字段</translation>
    </message>
    <message>
        <source>Alta ficha principal</source>
        <translation>新增主要记录</translation>
    </message>
    <message>
        <source>Baja ficha principal</source>
        <translation>删除主要记录</translation>
    </message>
    <message>
        <source>Modificación ficha principal</source>
        <translation>修改主要记录</translation>
    </message>
    <message>
        <source>Nombre del fichero</source>
        <translation>文件名</translation>
    </message>
    <message>
        <source>Plataforma</source>
        <translation>平台</translation>
    </message>
    <message>
        <source>Siempre cuadro de diálogo</source>
        <translation>始终为对话框</translation>
    </message>
    <message>
        <source>Especial para búsquedas</source>
        <translation>查找专用</translation>
    </message>
    <message>
        <source>Título opcional</source>
        <translation>可选标题</translation>
    </message>
    <message>
        <source>Centrar</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Dibujo de fondo</source>
        <translation>背景图片</translation>
    </message>
    <message>
        <source>Fichero script qml</source>
        <translation>QML 脚本文件</translation>
    </message>
    <message>
        <source>Redimensionamiento</source>
        <translation>调整大小</translation>
    </message>
    <message>
        <source>Parámetro 1</source>
        <translation>参数 1</translation>
    </message>
    <message>
        <source>Parámetro 2</source>
        <translation>参数 2</translation>
    </message>
    <message>
        <source>Parámetro 3</source>
        <translation>参数 3</translation>
    </message>
    <message>
        <source>Parámetro 4</source>
        <translation>参数 4</translation>
    </message>
    <message>
        <source>Parámetro 5</source>
        <translation>参数 5</translation>
    </message>
    <message>
        <source>Parámetro 6</source>
        <translation>参数 6</translation>
    </message>
    <message>
        <source>Parámetro 7</source>
        <translation>参数 7</translation>
    </message>
    <message>
        <source>Parámetro 8</source>
        <translation>参数 8</translation>
    </message>
    <message>
        <source>Parámetro 9</source>
        <translation>参数 9</translation>
    </message>
    <message>
        <source>Parámetro 10</source>
        <translation>参数 10</translation>
    </message>
    <message>
        <source>Tipo de indice</source>
        <translation>索引类型</translation>
    </message>
    <message>
        <source>Condición para indexar</source>
        <translation>索引条件</translation>
    </message>
    <message>
        <source>Lista negra</source>
        <translation>黑名单</translation>
    </message>
    <message>
        <source>Número de claves</source>
        <translation>键数</translation>
    </message>
    <message>
        <source>Número de partes</source>
        <translation>部分数</translation>
    </message>
    <message>
        <source>Longitud de la clave</source>
        <translation>键长度</translation>
    </message>
    <message>
        <source>Tabla para busquedas</source>
        <translation>查找用表</translation>
    </message>
    <message>
        <source>Resolución dir</source>
        <translation>地址解析</translation>
    </message>
    <message>
        <source>Formulario de personalización</source>
        <translation>自定义表单</translation>
    </message>
    <message>
        <source>Salida por defecto</source>
        <translation>默认输出</translation>
    </message>
    <message>
        <source>Impresora lógica</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Ruta del fichero</source>
        <translation>文件路径</translation>
    </message>
    <message>
        <source>Resolucion PDF/PS</source>
        <translation>PDF/PS 分辨率</translation>
    </message>
    <message>
        <source>Tamaño de papel</source>
        <translation>纸张大小</translation>
    </message>
    <message>
        <source>Margen</source>
        <translation>边距</translation>
    </message>
    <message>
        <source>Centrado horizontal</source>
        <translation>水平居中</translation>
    </message>
    <message>
        <source>Columnas de detalle</source>
        <translation>明细列</translation>
    </message>
    <message>
        <source>Aspecto de Dibujo</source>
        <translation>图片缩放方式</translation>
    </message>
    <message>
        <source>Modo de presentación preliminar</source>
        <translation>预览方式</translation>
    </message>
    <message>
        <source>Zoom en presentación preliminar</source>
        <translation>预览缩放</translation>
    </message>
    <message>
        <source>Punto de inserción</source>
        <translation>插入点</translation>
    </message>
    <message>
        <source>Tablas de extensión</source>
        <translation>扩展表</translation>
    </message>
    <message>
        <source>Icono botón alta</source>
        <translation>新增按钮图标</translation>
    </message>
    <message>
        <source>Icono botón baja</source>
        <translation>删除按钮图标</translation>
    </message>
    <message>
        <source>Desactivada</source>
        <translation>已禁用</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>菜单</translation>
    </message>
    <message>
        <source>Menú en stock</source>
        <translation>预置菜单</translation>
    </message>
    <message>
        <source>Modo vista</source>
        <translation>视图方式</translation>
    </message>
    <message>
        <source>Wrapping</source>
        <translation>换行</translation>
    </message>
    <message>
        <source>Todos los índices</source>
        <translation>所有索引</translation>
    </message>
    <message>
        <source>Formulario principal</source>
        <translation>主表单</translation>
    </message>
    <message>
        <source>Modo de arranque</source>
        <translation>启动方式</translation>
    </message>
    <message>
        <source>Menú principal</source>
        <translation>主菜单</translation>
    </message>
    <message>
        <source>Alto del ítem</source>
        <translation>项高度</translation>
    </message>
    <message>
        <source>Zoom inicial</source>
        <translation>初始缩放</translation>
    </message>
    <message>
        <source>Proceso sincronizador</source>
        <translation>同步过程</translation>
    </message>
    <message>
        <source>Longitud real</source>
        <translation>实际长度</translation>
    </message>
    <message>
        <source>Conversión</source>
        <translation>转换</translation>
    </message>
    <message>
        <source>Destino</source>
        <translation>目标</translation>
    </message>
    <message>
        <source>Tabla destino</source>
        <translation>目标表</translation>
    </message>
    <message>
        <source>Fichero script</source>
        <translation>脚本文件</translation>
    </message>
    <message>
        <source>Fórmula puerto de escucha</source>
        <translation>监听端口公式</translation>
    </message>
    <message>
        <source>Multiselección</source>
        <translation>多选</translation>
    </message>
    <message>
        <source>Modo ver cabeceras</source>
        <translation>表头显示方式</translation>
    </message>
    <message>
        <source>Cabecera vertical on/off</source>
        <translation>垂直表头开/关</translation>
    </message>
    <message>
        <source>Editable</source>
        <translation>可编辑</translation>
    </message>
    <message>
        <source>Alto de cabecera</source>
        <translation>表头高度</translation>
    </message>
    <message>
        <source>Color de cara de cabecera</source>
        <translation>表头表面颜色</translation>
    </message>
    <message>
        <source>Color de luz de cabecera</source>
        <translation>表头亮色</translation>
    </message>
    <message>
        <source>Color de sombra de cabecera</source>
        <translation>表头阴影颜色</translation>
    </message>
    <message>
        <source>Alto de cuerpo</source>
        <translation>表体高度</translation>
    </message>
    <message>
        <source>Color de fondo de cuerpo</source>
        <translation>表体背景颜色</translation>
    </message>
    <message>
        <source>Color de fondo par de cuerpo</source>
        <translation>偶数行背景颜色</translation>
    </message>
    <message>
        <source>Mostrar lineas de rejilla</source>
        <translation>显示网格线</translation>
    </message>
    <message>
        <source>Color de lineas de rejilla</source>
        <translation>网格线颜色</translation>
    </message>
    <message>
        <source>Pie activo</source>
        <translation>启用表尾</translation>
    </message>
    <message>
        <source>Alto de pie</source>
        <translation>表尾高度</translation>
    </message>
    <message>
        <source>Color de fondo de pie</source>
        <translation>表尾背景颜色</translation>
    </message>
    <message>
        <source>Longitud de columnas</source>
        <translation>列长度</translation>
    </message>
    <message>
        <source>Tipo de sección</source>
        <translation>区段类型</translation>
    </message>
    <message>
        <source>Salto de página</source>
        <translation>分页</translation>
    </message>
    <message>
        <source>Tipo serie</source>
        <translation>系列类型</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>类别</translation>
    </message>
    <message>
        <source>Color serie (hexadecimal)</source>
        <translation>系列颜色（十六进制）</translation>
    </message>
    <message>
        <source>Tipo categoría</source>
        <translation>类别类型</translation>
    </message>
    <message>
        <source>Texto categoría</source>
        <translation>类别文本</translation>
    </message>
    <message>
        <source>Texto agrupamiento</source>
        <translation>分组文本</translation>
    </message>
    <message>
        <source>Visibilidad etiquetas</source>
        <translation>标签可见性</translation>
    </message>
    <message>
        <source>Modo visibilidad etiquetas</source>
        <translation>标签可见方式</translation>
    </message>
    <message>
        <source>Diámetro interior tarta (%)</source>
        <translation>饼图内径 (%)</translation>
    </message>
    <message>
        <source>Ancho barra</source>
        <translation>条形宽度</translation>
    </message>
    <message>
        <source>Condición visible</source>
        <translation>可见条件</translation>
    </message>
    <message>
        <source>Resolución de partes del índice</source>
        <translation>索引部分的解析</translation>
    </message>
    <message>
        <source>Svg</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Tipo de control</source>
        <translation>控件类型</translation>
    </message>
    <message>
        <source>SVG 1</source>
        <translation>SVG 1</translation>
    </message>
    <message>
        <source>SVG 2</source>
        <translation>SVG 2</translation>
    </message>
    <message>
        <source>SVG 3</source>
        <translation>SVG 3</translation>
    </message>
    <message>
        <source>SVG 4</source>
        <translation>SVG 4</translation>
    </message>
    <message>
        <source>SVG 5</source>
        <translation>SVG 5</translation>
    </message>
    <message>
        <source>SVG 6</source>
        <translation>SVG 6</translation>
    </message>
    <message>
        <source>SVG 7</source>
        <translation>SVG 7</translation>
    </message>
    <message>
        <source>SVG 8</source>
        <translation>SVG 8</translation>
    </message>
    <message>
        <source>SVG 9</source>
        <translation>SVG 9</translation>
    </message>
    <message>
        <source>SVG 10</source>
        <translation>SVG 10</translation>
    </message>
    <message>
        <source>SVG 11</source>
        <translation>SVG 11</translation>
    </message>
    <message>
        <source>SVG 12</source>
        <translation>SVG 12</translation>
    </message>
    <message>
        <source>SVG 13</source>
        <translation>SVG 13</translation>
    </message>
    <message>
        <source>SVG 14</source>
        <translation>SVG 14</translation>
    </message>
    <message>
        <source>SVG 15</source>
        <translation>SVG 15</translation>
    </message>
    <message>
        <source>SVG 16</source>
        <translation>SVG 16</translation>
    </message>
    <message>
        <source>Origen x</source>
        <translation>X 原点</translation>
    </message>
    <message>
        <source>Origen y</source>
        <translation>Y 原点</translation>
    </message>
    <message>
        <source>Angulo inicio</source>
        <translation>起始角度</translation>
    </message>
    <message>
        <source>Angulo final</source>
        <translation>结束角度</translation>
    </message>
    <message>
        <source>Nombre singular</source>
        <translation>单数名称</translation>
    </message>
    <message>
        <source>Tabla de datos padre</source>
        <translation>父数据表</translation>
    </message>
    <message>
        <source>Reside en</source>
        <translation>存储于</translation>
    </message>
    <message>
        <source>Longitud del registro</source>
        <translation>记录长度</translation>
    </message>
    <message>
        <source>Número de campos</source>
        <translation>字段数</translation>
    </message>
    <message>
        <source>Número de indices</source>
        <translation>索引数</translation>
    </message>
    <message>
        <source>Alineamiento horizontal texto</source>
        <translation>文本水平对齐</translation>
    </message>
    <message>
        <source>Alineamiento vertical texto</source>
        <translation>文本垂直对齐</translation>
    </message>
    <message>
        <source>Banda madre</source>
        <translation>父列组</translation>
    </message>
    <message>
        <source>Modo elipsis</source>
        <translation>省略方式</translation>
    </message>
    <message>
        <source>Aspecto icono</source>
        <translation>图标缩放方式</translation>
    </message>
    <message>
        <source>Editor: tipo</source>
        <translation>编辑器：类型</translation>
    </message>
    <message>
        <source>Editor: modo foco</source>
        <translation>编辑器：焦点方式</translation>
    </message>
    <message>
        <source>Editor: siempre visible</source>
        <translation>编辑器：始终可见</translation>
    </message>
    <message>
        <source>Editor: auto seleccion</source>
        <translation>编辑器：自动选中</translation>
    </message>
    <message>
        <source>Pie: tipo de cálculo</source>
        <translation>表尾：计算类型</translation>
    </message>
    <message>
        <source>Grupo: tipo de cálculo</source>
        <translation>分组：计算类型</translation>
    </message>
    <message>
        <source>Fijar horizontalmente</source>
        <translation>水平固定</translation>
    </message>
    <message>
        <source>Row index</source>
        <translation>行索引</translation>
    </message>
    <message>
        <source>Row span</source>
        <translation>跨行数</translation>
    </message>
    <message>
        <source>Número de grupo</source>
        <translation>分组编号</translation>
    </message>
    <message>
        <source>Valor mínimo</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>Valor máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Cabecera de grupos</source>
        <translation>分组表头</translation>
    </message>
    <message>
        <source>Cabecera de columnas</source>
        <translation>列标题</translation>
    </message>
    <message>
        <source>Auto anchura</source>
        <translation>自动宽度</translation>
    </message>
    <message>
        <source>Auto altura</source>
        <translation>自动高度</translation>
    </message>
    <message>
        <source>Alto de celdas</source>
        <translation>单元格高度</translation>
    </message>
    <message>
        <source>Fast scroll</source>
        <translation>快速滚动</translation>
    </message>
    <message>
        <source>Estilo de grupos</source>
        <translation>分组样式</translation>
    </message>
    <message>
        <source>Alto de grupos</source>
        <translation>分组高度</translation>
    </message>
    <message>
        <source>Pie de rejilla visible</source>
        <translation>表格表尾可见</translation>
    </message>
    <message>
        <source>Pie de grupo visible</source>
        <translation>分组表尾可见</translation>
    </message>
    <message>
        <source>Estilo lineas de rejilla</source>
        <translation>网格线样式</translation>
    </message>
    <message>
        <source>Grosor lineas de rejilla</source>
        <translation>网格线粗细</translation>
    </message>
    <message>
        <source>Color lineas de rejilla</source>
        <translation>网格线颜色</translation>
    </message>
    <message>
        <source>Alternar colores lineas de datos</source>
        <translation>数据行颜色交替</translation>
    </message>
    <message>
        <source>Tamaño del icono</source>
        <translation>图标大小</translation>
    </message>
    <message>
        <source>Campo nuevo</source>
        <translation>新字段</translation>
    </message>
    <message>
        <source>Campo viejo</source>
        <translation>旧字段</translation>
    </message>
    <message>
        <source>Formulario destino</source>
        <translation>目标表单</translation>
    </message>
    <message>
        <source>Resolución de campos en destino</source>
        <translation>目标中的字段解析</translation>
    </message>
    <message>
        <source>Usar contenido inicial en destino</source>
        <translation>在目标中使用初始内容</translation>
    </message>
    <message>
        <source>Formulario de petición de datos</source>
        <translation>数据请求表单</translation>
    </message>
    <message>
        <source>Formulario de la tabla maestra</source>
        <translation>主表的表单</translation>
    </message>
    <message>
        <source>Alta de maestro en destino</source>
        <translation>在目标中新增主记录</translation>
    </message>
    <message>
        <source>Campo enlazado a tabla maestra en destino</source>
        <translation>目标中关联主表的字段</translation>
    </message>
    <message>
        <source>Nombre del role</source>
        <translation>角色名称</translation>
    </message>
    <message>
        <source>Persistencia</source>
        <translation>持久性</translation>
    </message>
    <message>
        <source>Array</source>
        <translation>数组</translation>
    </message>
    <message>
        <source>Dimensiones</source>
        <translation>维数</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>FORMULARIO</source>
        <translation>FORM</translation>
    </message>
    <message>
        <source>Formulario QML</source>
        <translation>QML 表单</translation>
    </message>
    <message>
        <source>Formularios QML</source>
        <translation>QML 表单</translation>
    </message>
    <message>
        <source>FORM-QML</source>
        <translation>FORM-QML</translation>
    </message>
    <message>
        <source>Función</source>
        <translation>函数</translation>
    </message>
    <message>
        <source>Funciones</source>
        <translation>函数</translation>
    </message>
    <message>
        <source>FUNCION</source>
        <translation>FUNCTION</translation>
    </message>
    <message>
        <source>Enlaces plurales</source>
        <translation>明细链接</translation>
    </message>
    <message>
        <source>HISTORICO</source>
        <translation>DETAILS</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>IMPRESORA</source>
        <translation>PRINTER</translation>
    </message>
    <message>
        <source>Índices</source>
        <translation>索引</translation>
    </message>
    <message>
        <source>INDICE</source>
        <translation>INDEX</translation>
    </message>
    <message>
        <source>Índices complejos</source>
        <translation>复合索引</translation>
    </message>
    <message>
        <source>INDICECO</source>
        <translation>COMPLEXINDEX</translation>
    </message>
    <message>
        <source>Indice de localizador</source>
        <translation>定位器索引</translation>
    </message>
    <message>
        <source>Indices de localizador</source>
        <translation>定位器索引</translation>
    </message>
    <message>
        <source>INDLOC</source>
        <translation>LOCATORINDEX</translation>
    </message>
    <message>
        <source>Informe</source>
        <translation>报表</translation>
    </message>
    <message>
        <source>Informes</source>
        <translation>报表</translation>
    </message>
    <message>
        <source>INFORME</source>
        <translation>REPORT</translation>
    </message>
    <message>
        <source>Inserción</source>
        <translation>插入</translation>
    </message>
    <message>
        <source>Inserciones</source>
        <translation>插入</translation>
    </message>
    <message>
        <source>INSERT</source>
        <translation>INSERT</translation>
    </message>
    <message>
        <source>Instrucción</source>
        <translation>指令</translation>
    </message>
    <message>
        <source>Instrucciones</source>
        <translation>指令</translation>
    </message>
    <message>
        <source>1</source>
        <translation>1</translation>
    </message>
    <message>
        <source>Intercomunicador</source>
        <translation>通信例程</translation>
    </message>
    <message>
        <source>Intercomunicadores</source>
        <translation>通信例程</translation>
    </message>
    <message>
        <source>INTERCOM</source>
        <translation>INTERCOM</translation>
    </message>
    <message>
        <source>Lanzador de acción</source>
        <translation>操作启动器</translation>
    </message>
    <message>
        <source>Lanzadores de acción</source>
        <translation>操作启动器</translation>
    </message>
    <message>
        <source>LANZADORACCION</source>
        <translation>LAUNCHER</translation>
    </message>
    <message>
        <source>ListView</source>
        <translation>列表视图</translation>
    </message>
    <message>
        <source>ListViews</source>
        <translation>列表视图</translation>
    </message>
    <message>
        <source>LISTVIEW</source>
        <translation>LISTVIEW</translation>
    </message>
    <message>
        <source>Localizador</source>
        <translation>定位器</translation>
    </message>
    <message>
        <source>Localizadores</source>
        <translation>定位器</translation>
    </message>
    <message>
        <source>LOCALIZADOR</source>
        <translation>LOCATOR</translation>
    </message>
    <message>
        <source>Lupa</source>
        <translation>筛选器</translation>
    </message>
    <message>
        <source>Lupas</source>
        <translation>筛选器</translation>
    </message>
    <message>
        <source>LUPA</source>
        <translation>FILTER</translation>
    </message>
    <message>
        <source>Marco</source>
        <translation>框架</translation>
    </message>
    <message>
        <source>Marcos</source>
        <translation>框架</translation>
    </message>
    <message>
        <source>MARCO</source>
        <translation>FRAME</translation>
    </message>
    <message>
        <source>Menús</source>
        <translation>菜单</translation>
    </message>
    <message>
        <source>MENU</source>
        <translation>MENU</translation>
    </message>
    <message>
        <source>Menú arbolado</source>
        <translation>树形菜单</translation>
    </message>
    <message>
        <source>Menús arbolados</source>
        <translation>树形菜单</translation>
    </message>
    <message>
        <source>MENUARBOL</source>
        <translation>TREEMENU</translation>
    </message>
    <message>
        <source>Multipanel</source>
        <translation>多面板</translation>
    </message>
    <message>
        <source>Multipaneles</source>
        <translation>多面板</translation>
    </message>
    <message>
        <source>MULTIPANEL</source>
        <translation>MULTIPANEL</translation>
    </message>
    <message>
        <source>MultiVista</source>
        <translation>多视图</translation>
    </message>
    <message>
        <source>MultiVistas</source>
        <translation>多视图</translation>
    </message>
    <message>
        <source>MULTIVISTA</source>
        <translation>MULTIVIEW</translation>
    </message>
    <message>
        <source>Parte índice</source>
        <translation>索引部分</translation>
    </message>
    <message>
        <source>Partes índice</source>
        <translation>索引部分</translation>
    </message>
    <message>
        <source>Parte índice complejo</source>
        <translation>复合索引部分</translation>
    </message>
    <message>
        <source>Partes índice complejo</source>
        <translation>复合索引部分</translation>
    </message>
    <message>
        <source>PARTEINDCOM</source>
        <translation>INDEXPART</translation>
    </message>
    <message>
        <source>Procesos</source>
        <translation>过程</translation>
    </message>
    <message>
        <source>PROCESO</source>
        <translation>PROCESS</translation>
    </message>
    <message>
        <source>Protocolo TCP/IP</source>
        <translation>TCP/IP 协议</translation>
    </message>
    <message>
        <source>Protocolos TCP/IP</source>
        <translation>TCP/IP 协议</translation>
    </message>
    <message>
        <source>TCP</source>
        <translation>TCP</translation>
    </message>
    <message>
        <source>Protocolo UDP/IP</source>
        <translation>UDP/IP 协议</translation>
    </message>
    <message>
        <source>Protocolos UDP/IP</source>
        <translation>UDP/IP 协议</translation>
    </message>
    <message>
        <source>UDP</source>
        <translation>UDP</translation>
    </message>
    <message>
        <source>Lista QML</source>
        <translation>QML 列表</translation>
    </message>
    <message>
        <source>Listas QML</source>
        <translation>QML 列表</translation>
    </message>
    <message>
        <source>LISTAQML</source>
        <translation>QMLLIST</translation>
    </message>
    <message>
        <source>Rejillas</source>
        <translation>表格</translation>
    </message>
    <message>
        <source>REJILLA</source>
        <translation>GRID</translation>
    </message>
    <message>
        <source>Sección</source>
        <translation>区段</translation>
    </message>
    <message>
        <source>Secciones</source>
        <translation>区段</translation>
    </message>
    <message>
        <source>SECCION</source>
        <translation>SECTION</translation>
    </message>
    <message>
        <source>Serie</source>
        <translation>系列</translation>
    </message>
    <message>
        <source>Series</source>
        <translation>系列</translation>
    </message>
    <message>
        <source>SERIE</source>
        <translation>SERIES</translation>
    </message>
    <message>
        <source>Subcontrol</source>
        <translation>子控件</translation>
    </message>
    <message>
        <source>Subcontroles</source>
        <translation>子控件</translation>
    </message>
    <message>
        <source>SUBCONTROL</source>
        <translation>SUBCONTROL</translation>
    </message>
    <message>
        <source>Subindexador</source>
        <translation>子索引器</translation>
    </message>
    <message>
        <source>Subindexadores</source>
        <translation>子索引器</translation>
    </message>
    <message>
        <source>SUBINDEXADOR</source>
        <translation>SUBINDEXER</translation>
    </message>
    <message>
        <source>Imagen Svg</source>
        <translation>SVG 图像</translation>
    </message>
    <message>
        <source>Imagenes Svg</source>
        <translation>SVG 图像</translation>
    </message>
    <message>
        <source>SVG</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Control Svg</source>
        <translation>SVG 控件</translation>
    </message>
    <message>
        <source>Controles Svg</source>
        <translation>SVG 控件</translation>
    </message>
    <message>
        <source>SVGCONTROL</source>
        <translation>SVGCONTROL</translation>
    </message>
    <message>
        <source>Tablas</source>
        <translation>表</translation>
    </message>
    <message>
        <source>TABLA</source>
        <translation>TABLE</translation>
    </message>
    <message>
        <source>Tabla estática</source>
        <translation>静态表</translation>
    </message>
    <message>
        <source>Tablas estáticas</source>
        <translation>静态表</translation>
    </message>
    <message>
        <source>TABLEST</source>
        <translation>STATICTABLE</translation>
    </message>
    <message>
        <source>Ítem tabla estática</source>
        <translation>静态表项</translation>
    </message>
    <message>
        <source>Ítems tabla estática</source>
        <translation>静态表项</translation>
    </message>
    <message>
        <source>Banda</source>
        <translation>列组</translation>
    </message>
    <message>
        <source>Bandas</source>
        <translation>列组</translation>
    </message>
    <message>
        <source>BANDA</source>
        <translation>BAND</translation>
    </message>
    <message>
        <source>Rejilla avanzada</source>
        <translation>高级表格</translation>
    </message>
    <message>
        <source>Rejillas avanzadas</source>
        <translation>高级表格</translation>
    </message>
    <message>
        <source>REJILLAAVANZADA</source>
        <translation>ADVANCEDGRID</translation>
    </message>
    <message>
        <source>Toolbars</source>
        <translation>工具栏</translation>
    </message>
    <message>
        <source>TOOLBAR</source>
        <translation>TOOLBAR</translation>
    </message>
    <message>
        <source>Traspaso de campo</source>
        <translation>字段传递</translation>
    </message>
    <message>
        <source>Traspasos de campos</source>
        <translation>字段传递</translation>
    </message>
    <message>
        <source>TRASPASOCAMPO</source>
        <translation>FIELDTRANSFER</translation>
    </message>
    <message>
        <source>Trigger</source>
        <translation>触发器</translation>
    </message>
    <message>
        <source>Triggers</source>
        <translation>触发器</translation>
    </message>
    <message>
        <source>TRIGGER</source>
        <translation>TRIGGER</translation>
    </message>
    <message>
        <source>Tubo de ficha</source>
        <translation>记录管道</translation>
    </message>
    <message>
        <source>Tubos de ficha</source>
        <translation>记录管道</translation>
    </message>
    <message>
        <source>TUBOFICH</source>
        <translation>RECORDPIPE</translation>
    </message>
    <message>
        <source>Tubo de lista</source>
        <translation>列表管道</translation>
    </message>
    <message>
        <source>Tubos de lista</source>
        <translation>列表管道</translation>
    </message>
    <message>
        <source>TUBOLIST</source>
        <translation>LISTPIPE</translation>
    </message>
    <message>
        <source>UserRole</source>
        <translation>用户角色</translation>
    </message>
    <message>
        <source>UserRoles</source>
        <translation>用户角色</translation>
    </message>
    <message>
        <source>USERROLE</source>
        <translation>USERROLE</translation>
    </message>
    <message>
        <source>Variables</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>VARIABLE</source>
        <translation>VARIABLE</translation>
    </message>
    <message>
        <source>Privado</source>
        <translation>私有</translation>
    </message>
    <message>
        <source>Heredable</source>
        <translation>可继承</translation>
    </message>
    <message>
        <source>Arrastrable para copiar</source>
        <translation>可拖动复制</translation>
    </message>
    <message>
        <source>Arrastrable para mover</source>
        <translation>可拖动移动</translation>
    </message>
    <message>
        <source>Ejecutable en remoto</source>
        <translation>可远程执行</translation>
    </message>
    <message>
        <source>Accesible web</source>
        <translation>可通过网络访问</translation>
    </message>
    <message>
        <source>Bloqueo duro</source>
        <translation>强锁定</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>垂直</translation>
    </message>
    <message>
        <source>Simple-click dispara</source>
        <translation>单击触发</translation>
    </message>
    <message>
        <source>Debug: punto interrupción</source>
        <translation>调试：断点</translation>
    </message>
    <message>
        <source>Solo una rama abierta</source>
        <translation>只展开一个分支</translation>
    </message>
    <message>
        <source>Sin barra de título (solo diálogos)</source>
        <translation>无标题栏（仅对话框）</translation>
    </message>
    <message>
        <source>Sin menú de sistema</source>
        <translation>无系统菜单</translation>
    </message>
    <message>
        <source>Sin botón minimizar</source>
        <translation>无最小化按钮</translation>
    </message>
    <message>
        <source>Sin botón maximizar</source>
        <translation>无最大化按钮</translation>
    </message>
    <message>
        <source>Sin botón cerrar</source>
        <translation>无关闭按钮</translation>
    </message>
    <message>
        <source>Retardo señal valueChanged</source>
        <translation>valueChanged 信号延迟</translation>
    </message>
    <message>
        <source>El proyecto %1 no tiene %2 %3</source>
        <translation>项目 %1 没有%2 %3</translation>
    </message>
    <message>
        <source>%1 inexistente</source>
        <translation>%1 不存在</translation>
    </message>
    <message>
        <source>%1
Parte nº %2 inexistente: %3</source>
        <translation>%1
第 %2 部分不存在：%3</translation>
    </message>
    <message>
        <source>%1 %2 no heredado</source>
        <translation>%1 %2 未继承</translation>
    </message>
    <message>
        <source>%1 inexistente: %2</source>
        <translation>%1 不存在：%2</translation>
    </message>
    <message>
        <source>sin tabla</source>
        <translation>无表</translation>
    </message>
    <message>
        <source>Tabla inexistente: %2</source>
        <translation>表不存在：%2</translation>
    </message>
    <message>
        <source>Sin objeto</source>
        <translation>无对象</translation>
    </message>
    <message>
        <source>Nº %1 / %2</source>
        <translation>第 %1 / %2</translation>
    </message>
    <message>
        <source>inexistente</source>
        <translation>不存在</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>El campo interviene en esta fórmula o en la de uno de los campos que intervienen (recursivo)</source>
        <translation>该字段参与此公式或其所含字段的公式（递归）</translation>
    </message>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Las %1 primeras partes han de ser de la misma longitud</source>
        <translation>前 %1 个部分的长度必须相同</translation>
    </message>
    <message>
        <source>Tabla inexistente %1</source>
        <translation>表 %1 不存在</translation>
    </message>
    <message>
        <source>El campo ha de apuntar a la tabla %1</source>
        <translation>字段必须指向表 %1</translation>
    </message>
    <message>
        <source>la tabla del subformulario no es la adecuada</source>
        <translation>子表单的表不合适</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la búsqueda</source>
        <translation>与查找不属于同一个表</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que la lupa</source>
        <translation>与筛选器不属于同一个表</translation>
    </message>
    <message>
        <source>No pertenece a la misma tabla que el localizador</source>
        <translation>与定位器不属于同一个表</translation>
    </message>
    <message>
        <source>La señal Contents Changed del control Visor HTML está obsoleta</source>
        <translation>HTML 查看器的 Contents Changed 信号已废弃</translation>
    </message>
    <message>
        <source>El grupo de comandos APIKOR está obsoleto aunque todavía operativo.</source>
        <translation>APIKOR 命令组已废弃，但仍可使用。</translation>
    </message>
    <message>
        <source>El grupo de comandos Scripts está obsoleto aunque todavía operativo.</source>
        <translation>Scripts 命令组已废弃，但仍可使用。</translation>
    </message>
    <message>
        <source>El comando en stock para acciones Página web con inspector está obsoleto</source>
        <translation>预置操作“带检查器的网页”已废弃</translation>
    </message>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Comentarios</source>
        <translation>注释</translation>
    </message>
    <message>
        <source>Tabla asociada</source>
        <translation>关联表</translation>
    </message>
    <message>
        <source>No puede usarse con este origen: %1</source>
        <translation>不能用于此来源：%1</translation>
    </message>
    <message>
        <source>Lee datos de otra tabla: cuando cambien, el total dejará de ser cierto. Guárdelos en un campo de esta</source>
        <translation>它读取另一张表的数据：数据一旦变化，合计就不再准确。请把数据保存在本表的字段中</translation>
    </message>
    <message>
        <source>Fichero inexistente: %1</source>
        <translation>文件不存在：%1</translation>
    </message>
    <message>
        <source>%1 no tiene ningún botón &quot;Eliminar&quot;</source>
        <translation>%1 没有“删除”按钮</translation>
    </message>
    <message>
        <source>Hay códigos de %1 que no caben: el más largo tiene %2</source>
        <translation>%1 的某些代码放不下：最长的有 %2 个字符</translation>
    </message>
    <message>
        <source>Ha de estar dentro del &quot;Fichero: Abrir&quot; de su fichero</source>
        <translation>它必须位于其文件的“文件：打开”之内</translation>
    </message>
    <message>
        <source>El servidor no ve las tablas en memoria: este índice no encontrará nada</source>
        <translation>服务器看不到内存表：此索引将找不到任何内容</translation>
    </message>
    <message>
        <source>El servidor trabaja con una copia de la ficha: lo que allí se cambia no vuelve a esta</source>
        <translation>服务器使用记录的副本：在那里所做的更改不会返回到此记录</translation>
    </message>
    <message>
        <source>Mañana puede dar otro valor, y el total dejará de ser cierto. Guárdelo en un campo de esta tabla</source>
        <translation>明天可能得出另一个值，届时合计将不再正确。请将其保存在本表的字段中</translation>
    </message>
</context>
<context>
    <name>VCMessageBox</name>
    <message>
        <source> ( Tiempo restante: %1 ) </source>
        <translation> （剩余时间：%1）</translation>
    </message>
</context>
<context>
    <name>VCProcesador</name>
    <message>
        <source>El valor %1 no cabe en el campo %2 de %3, que conserva el que tenía</source>
        <translation>值 %1 超出 %3 的字段 %2 的容量，该字段保留原值</translation>
    </message>
    <message>
        <source>«%1» no cabe entero en el campo %2 de %3</source>
        <translation>“%1”无法完整存入 %3 的字段 %2</translation>
    </message>
    <message>
        <source>El objeto ya no existe</source>
        <translation>对象已不存在</translation>
    </message>
    <message>
        <source>La operación se ha interrumpido</source>
        <translation>操作已中断</translation>
    </message>
    <message>
        <source>No se ha podido guardar el fichero recibido %1: %2</source>
        <translation>无法保存收到的文件 %1：%2</translation>
    </message>
    <message>
        <source>Debug Assert. No se cumple la condición: %1</source>
        <translation>调试断言：条件不成立：%1</translation>
    </message>
    <message>
        <source>El comando de instrucción no se ejecuta en este contexto: %1</source>
        <translation>该指令不能在此环境中执行：%1</translation>
    </message>
    <message>
        <source>El proceso %1 se llama a sí mismo sin fin</source>
        <translation>过程 %1 无休止地调用自身</translation>
    </message>
    <message>
        <source>Introducir dato</source>
        <translation>输入数据</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>事务 %1 已被撤销</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>原因：%1</translation>
    </message>
    <message>
        <source>Seleccionar directorio</source>
        <translation>选择文件夹</translation>
    </message>
    <message>
        <source>Seleccionar fichero</source>
        <translation>选择文件</translation>
    </message>
    <message>
        <source>Transacción deshecha</source>
        <translation>事务已撤销</translation>
    </message>
    <message>
        <source>fichas ocupadas por otra transacción</source>
        <translation>记录被另一个事务占用</translation>
    </message>
    <message>
        <source>¿Reintentar?</source>
        <translation>是否重试？</translation>
    </message>
    <message>
        <source>El manejador de base de datos &apos;%1&apos; no ha sido inicializado</source>
        <translation>数据库句柄“%1”尚未初始化</translation>
    </message>
    <message>
        <source>Conectado correctamente</source>
        <translation>连接成功</translation>
    </message>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>脚本错误：%1
%2</translation>
    </message>
    <message>
        <source>Cambios de fichas que no se han hecho, o no enteros: %1</source>
        <translation>未执行或未完整保存的记录更改：%1</translation>
    </message>
    <message>
        <source>el servidor no responde</source>
        <translation>服务器没有响应</translation>
    </message>
    <message>
        <source>El proceso %1 no ha terminado</source>
        <translation>进程 %1 未完成</translation>
    </message>
    <message>
        <source>%1: el servidor no ha confirmado los cambios. Compruebe si están guardados cuando vuelva a responder.</source>
        <translation>%1：服务器未确认更改。请在服务器恢复响应后检查更改是否已保存。</translation>
    </message>
    <message>
        <source>No se deshace lo que ya estaba hecho:</source>
        <translation>已完成的操作不会撤销：</translation>
    </message>
    <message>
        <source>Datos enviados por TCP</source>
        <translation>通过 TCP 发送的数据</translation>
    </message>
    <message>
        <source>Datos recibidos por TCP</source>
        <translation>通过 TCP 接收的数据</translation>
    </message>
    <message>
        <source>El objeto pertenece al programa: un script no puede borrarlo ni cambiarle el nombre</source>
        <translation>该对象属于程序：脚本不能删除或重命名它</translation>
    </message>
    <message>
        <source>Lo ha detenido el usuario</source>
        <translation>已被用户停止</translation>
    </message>
    <message>
        <source>Detener</source>
        <translation>停止</translation>
    </message>
    <message>
        <source>El campo %2 de %3 no entiende «%1»</source>
        <translation>%3 的字段 %2 无法识别“%1”</translation>
    </message>
    <message>
        <source>%1 no ha podido volver a su lugar: está en %2</source>
        <translation>无法将 %1 放回原处：它在 %2</translation>
    </message>
    <message>
        <source>Fichero eliminado: %1</source>
        <translation>已删除文件：%1</translation>
    </message>
    <message>
        <source>Fichero movido a %1</source>
        <translation>文件已移动到 %1</translation>
    </message>
    <message>
        <source>Se han deshecho sus cambios no confirmados.</source>
        <translation>其未提交的更改已撤销。</translation>
    </message>
</context>
<context>
    <name>VCProcesadorLista</name>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Filtrando %1 %2...</source>
        <translation>正在筛选 %1 %2...</translation>
    </message>
    <message>
        <source>Ordenando %1 %2...</source>
        <translation>正在排序 %1 %2...</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>总和</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>平均值</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>最小值</translation>
    </message>
</context>
<context>
    <name>VCProcesadorListaDatos</name>
    <message>
        <source>Modificar campo en %1 %2</source>
        <translation>修改 %1 个%2的字段</translation>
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
<context>
    <name>VCRegistro</name>
    <message>
        <source>Si</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
</context>
<context>
    <name>VCReglasRegistro</name>
    <message>
        <source>Código desbordado en tabla en memoria: %1</source>
        <translation>内存表中的代码溢出：%1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla en memoria: Tabla=%1 Maestro=%2</source>
        <translation>内存表中的子主表代码溢出：表=%1 主记录=%2</translation>
    </message>
    <message>
        <source>Código desbordado en tabla: %1</source>
        <translation>表中的代码已用尽：%1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla: %1</source>
        <translation>表中的子主代码已用尽：%1</translation>
    </message>
</context>
<context>
    <name>VCScriptEngineDebugger</name>
    <message>
        <source>Depurador de javascript</source>
        <translation>JavaScript 调试器</translation>
    </message>
    <message>
        <source>&amp;Añadir expresión</source>
        <translation>添加表达式(&amp;A)</translation>
    </message>
    <message>
        <source>&amp;Eliminar expresión</source>
        <translation>删除表达式(&amp;R)</translation>
    </message>
    <message>
        <source>Expresión</source>
        <translation>表达式</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>值</translation>
    </message>
    <message>
        <source>Expresiones</source>
        <translation>表达式</translation>
    </message>
    <message>
        <source>Error en script: %1, %2</source>
        <translation>脚本错误：%1，%2</translation>
    </message>
</context>
<context>
    <name>VCSitio</name>
    <message>
        <source>Compartida</source>
        <translation>共享</translation>
    </message>
    <message>
        <source>Importada</source>
        <translation>已导入</translation>
    </message>
    <message>
        <source>%1 en %2</source>
        <translation>%1 位于 %2</translation>
    </message>
</context>
<context>
    <name>VCSqlDataBaseRun</name>
    <message>
        <source> [plugin no disponible]</source>
        <translation> [插件不可用]</translation>
    </message>
    <message>
        <source>El driver de base de datos especificado no está disponible</source>
        <translation>指定的数据库驱动不可用</translation>
    </message>
    <message>
        <source>Comando SQL vacío</source>
        <translation>SQL 命令为空</translation>
    </message>
    <message>
        <source>No existe conexión activa a ninguna base de datos</source>
        <translation>没有打开的数据库连接</translation>
    </message>
    <message>
        <source>No existe ninguna instrucción SQL en ejecución</source>
        <translation>没有正在执行的 SQL 语句</translation>
    </message>
    <message>
        <source>No es posible ir al primer registro de la lista si está activo el modo &apos;Solo avanzar&apos;</source>
        <translation>“仅向前”模式下无法回到列表的第一条记录</translation>
    </message>
    <message>
        <source>ODBC (compatible Microsoft SQL Server)</source>
        <translation>ODBC（兼容 Microsoft SQL Server）</translation>
    </message>
    <message>
        <source>PostgreSQL (versión 7.3 y superiores)</source>
        <translation>PostgreSQL（7.3 及更高版本）</translation>
    </message>
    <message>
        <source>SQLite versión 3</source>
        <translation>SQLite 版本 3</translation>
    </message>
</context>
<context>
    <name>VCTcpBlockingSocket</name>
    <message>
        <source>Operación cancelada</source>
        <translation>操作已取消</translation>
    </message>
    <message>
        <source>Tiempo de espera agotado</source>
        <translation>等待超时</translation>
    </message>
    <message>
        <source>La conexión se ha cerrado</source>
        <translation>连接已关闭</translation>
    </message>
    <message>
        <source>El texto recibido no termina</source>
        <translation>接收的文本没有结束</translation>
    </message>
</context>
<context>
    <name>VCTcpServerThread</name>
    <message>
        <source>Protocolo %1: la conexión ha terminado por un error</source>
        <translation>协议 %1：连接因错误而终止</translation>
    </message>
</context>
<context>
    <name>VRegister</name>
    <message>
        <source>OK</source>
        <translation>正常</translation>
    </message>
    <message>
        <source>Error desconocido</source>
        <translation>未知错误</translation>
    </message>
    <message>
        <source>Error: No hay transacción en curso</source>
        <translation>错误：没有进行中的事务</translation>
    </message>
    <message>
        <source>Error alta</source>
        <translation>添加出错</translation>
    </message>
    <message>
        <source>Error baja</source>
        <translation>删除出错</translation>
    </message>
    <message>
        <source>Error modificación</source>
        <translation>修改出错</translation>
    </message>
    <message>
        <source>Error lectura</source>
        <translation>读取出错</translation>
    </message>
    <message>
        <source>Error lectura con bloqueo</source>
        <translation>锁定读取出错</translation>
    </message>
    <message>
        <source>Error dirección de ficha nula</source>
        <translation>错误：记录位置为空</translation>
    </message>
    <message>
        <source>Error index fuera de rango</source>
        <translation>错误：索引超出范围</translation>
    </message>
</context>
<context>
    <name>VSysInfo</name>
    <message>
        <source>Microsoft Windows 3.x</source>
        <translation>Microsoft Windows 3.x</translation>
    </message>
    <message>
        <source>Microsoft Windows 95</source>
        <translation>Microsoft Windows 95</translation>
    </message>
    <message>
        <source>Microsoft Windows 98</source>
        <translation>Microsoft Windows 98</translation>
    </message>
    <message>
        <source>Microsoft Windows Millenium</source>
        <translation>Microsoft Windows Millennium</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en MS-DOS</source>
        <translation>基于 MS-DOS 的 Microsoft Windows</translation>
    </message>
    <message>
        <source>Microsoft Windows NT</source>
        <translation>Microsoft Windows NT</translation>
    </message>
    <message>
        <source>Microsoft Windows 2000</source>
        <translation>Microsoft Windows 2000</translation>
    </message>
    <message>
        <source>Microsoft Windows XP</source>
        <translation>Microsoft Windows XP</translation>
    </message>
    <message>
        <source>Microsoft Windows 2003</source>
        <translation>Microsoft Windows 2003</translation>
    </message>
    <message>
        <source>Microsoft Windows Vista</source>
        <translation>Microsoft Windows Vista</translation>
    </message>
    <message>
        <source>Microsoft Windows 7</source>
        <translation>Microsoft Windows 7</translation>
    </message>
    <message>
        <source>Microsoft Windows 8</source>
        <translation>Microsoft Windows 8</translation>
    </message>
    <message>
        <source>Microsoft Windows 8.1</source>
        <translation>Microsoft Windows 8.1</translation>
    </message>
    <message>
        <source>Microsoft Windows 10</source>
        <translation>Microsoft Windows 10</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en núcleo NT</source>
        <translation>基于 NT 内核的 Microsoft Windows</translation>
    </message>
    <message>
        <source>Microsoft Windows CE</source>
        <translation>Microsoft Windows CE</translation>
    </message>
    <message>
        <source>Microsoft Windows CE .NET</source>
        <translation>Microsoft Windows CE .NET</translation>
    </message>
    <message>
        <source>Microsoft Windows CE 5.x</source>
        <translation>Microsoft Windows CE 5.x</translation>
    </message>
    <message>
        <source>Microsoft Windows CE 6.x</source>
        <translation>Microsoft Windows CE 6.x</translation>
    </message>
    <message>
        <source>Microsoft Windows basado en núleo CE</source>
        <translation>基于 CE 内核的 Microsoft Windows</translation>
    </message>
    <message>
        <source>OS X 9.x</source>
        <translation>OS X 9.x</translation>
    </message>
    <message>
        <source>OS X 10.0 (Cheetah)</source>
        <translation>OS X 10.0 (Cheetah)</translation>
    </message>
    <message>
        <source>OS X 10.1 (Puma)</source>
        <translation>OS X 10.1 (Puma)</translation>
    </message>
    <message>
        <source>OS X 10.2 (Jaguar)</source>
        <translation>OS X 10.2 (Jaguar)</translation>
    </message>
    <message>
        <source>OS X 10.3 (Panther)</source>
        <translation>OS X 10.3 (Panther)</translation>
    </message>
    <message>
        <source>OS X 10.4 (Tiger)</source>
        <translation>OS X 10.4 (Tiger)</translation>
    </message>
    <message>
        <source>OS X 10.5 (Leopard)</source>
        <translation>OS X 10.5 (Leopard)</translation>
    </message>
    <message>
        <source>OS X 10.6 (Snow Leopard)</source>
        <translation>OS X 10.6 (Snow Leopard)</translation>
    </message>
    <message>
        <source>OS X 10.7 (Lion)</source>
        <translation>OS X 10.7 (Lion)</translation>
    </message>
    <message>
        <source>OS X 10.8 (Mountain Lion)</source>
        <translation>OS X 10.8 (Mountain Lion)</translation>
    </message>
    <message>
        <source>OS X 10.9 (Mavericks)</source>
        <translation>OS X 10.9 (Mavericks)</translation>
    </message>
    <message>
        <source>OS X 10.10 (Yosemite)</source>
        <translation>OS X 10.10 (Yosemite)</translation>
    </message>
    <message>
        <source>OS X 10.11 (El Capitan)</source>
        <translation>OS X 10.11 (El Capitan)</translation>
    </message>
    <message>
        <source>OS X 10.12 (Sierra)</source>
        <translation>OS X 10.12 (Sierra)</translation>
    </message>
    <message>
        <source>Basado en OS X</source>
        <translation>基于 OS X</translation>
    </message>
    <message>
        <source>Embedded Linux</source>
        <translation>Embedded Linux</translation>
    </message>
    <message>
        <source>Aix</source>
        <translation>Aix</translation>
    </message>
    <message>
        <source>BSD 4.4</source>
        <translation>BSD 4.4</translation>
    </message>
    <message>
        <source>Unixware7, OpenUnix 8</source>
        <translation>Unixware7, OpenUnix 8</translation>
    </message>
    <message>
        <source>BSD</source>
        <translation>BSD</translation>
    </message>
    <message>
        <source>Cygwin</source>
        <translation>Cygwin</translation>
    </message>
    <message>
        <source>DG/UX</source>
        <translation>DG/UX</translation>
    </message>
    <message>
        <source>Dynix/ptx</source>
        <translation>Dynix/ptx</translation>
    </message>
    <message>
        <source>FreeBSD</source>
        <translation>FreeBSD</translation>
    </message>
    <message>
        <source>HP-UX</source>
        <translation>HP-UX</translation>
    </message>
    <message>
        <source>GNU Hurd</source>
        <translation>GNU Hurd</translation>
    </message>
    <message>
        <source>SGI Irix</source>
        <translation>SGI Irix</translation>
    </message>
    <message>
        <source>Linux</source>
        <translation>Linux</translation>
    </message>
    <message>
        <source>LynxOS</source>
        <translation>LynxOS</translation>
    </message>
    <message>
        <source>NetBSD</source>
        <translation>NetBSD</translation>
    </message>
    <message>
        <source>OS2</source>
        <translation>OS2</translation>
    </message>
    <message>
        <source>OpenBSD</source>
        <translation>OpenBSD</translation>
    </message>
    <message>
        <source>XFree - OS/2</source>
        <translation>XFree - OS/2</translation>
    </message>
    <message>
        <source>HP Tru64</source>
        <translation>HP Tru64</translation>
    </message>
    <message>
        <source>QNX RTP 6.1</source>
        <translation>QNX RTP 6.1</translation>
    </message>
    <message>
        <source>QNX</source>
        <translation>QNX</translation>
    </message>
    <message>
        <source>Relian Unix</source>
        <translation>Relian Unix</translation>
    </message>
    <message>
        <source>SCO OpenServer 5</source>
        <translation>SCO OpenServer 5</translation>
    </message>
    <message>
        <source>Sun Solaris</source>
        <translation>Sun Solaris</translation>
    </message>
    <message>
        <source>Dec Ultrix</source>
        <translation>Dec Ultrix</translation>
    </message>
    <message>
        <source>Unix BDS/SYSV</source>
        <translation>Unix BDS/SYSV</translation>
    </message>
    <message>
        <source>Sistema basado en X11</source>
        <translation>基于 X11 的系统</translation>
    </message>
    <message>
        <source>iOS</source>
        <translation>iOS</translation>
    </message>
    <message>
        <source>iOS 4.3</source>
        <translation>iOS 4.3</translation>
    </message>
    <message>
        <source>iOS 5.0</source>
        <translation>iOS 5.0</translation>
    </message>
    <message>
        <source>iOS 5.1</source>
        <translation>iOS 5.1</translation>
    </message>
    <message>
        <source>iOS 6.0</source>
        <translation>iOS 6.0</translation>
    </message>
    <message>
        <source>iOS 6.1</source>
        <translation>iOS 6.1</translation>
    </message>
    <message>
        <source>iOS 7.0</source>
        <translation>iOS 7.0</translation>
    </message>
    <message>
        <source>iOS 7.1</source>
        <translation>iOS 7.1</translation>
    </message>
    <message>
        <source>iOS 8.0</source>
        <translation>iOS 8.0</translation>
    </message>
    <message>
        <source>iOS 8.1</source>
        <translation>iOS 8.1</translation>
    </message>
    <message>
        <source>iOS 8.2</source>
        <translation>iOS 8.2</translation>
    </message>
    <message>
        <source>iOS 8.3</source>
        <translation>iOS 8.3</translation>
    </message>
    <message>
        <source>iOS 8.4</source>
        <translation>iOS 8.4</translation>
    </message>
    <message>
        <source>iOS 9.0</source>
        <translation>iOS 9.0</translation>
    </message>
    <message>
        <source>iOS 9.1</source>
        <translation>iOS 9.1</translation>
    </message>
    <message>
        <source>iOS 9.2</source>
        <translation>iOS 9.2</translation>
    </message>
    <message>
        <source>iOS 9.3</source>
        <translation>iOS 9.3</translation>
    </message>
    <message>
        <source>iOS 10.0</source>
        <translation>iOS 10.0</translation>
    </message>
    <message>
        <source>Basado en iOS</source>
        <translation>基于 iOS</translation>
    </message>
    <message>
        <source>OS X Based</source>
        <translation>OS X Based</translation>
    </message>
    <message>
        <source>iOS Based</source>
        <translation>iOS Based</translation>
    </message>
    <message>
        <source>MS-DOS based</source>
        <translation>MS-DOS based</translation>
    </message>
    <message>
        <source>NT Based</source>
        <translation>NT Based</translation>
    </message>
    <message>
        <source>CE Based</source>
        <translation>CE Based</translation>
    </message>
    <message>
        <source>OS X</source>
        <translation>OS X</translation>
    </message>
    <message>
        <source>Microsoft Windows</source>
        <translation>Microsoft Windows</translation>
    </message>
    <message>
        <source>X11</source>
        <translation>X11</translation>
    </message>
    <message>
        <source>Plataforma desconocida</source>
        <translation>未知平台</translation>
    </message>
    <message>
        <source>Sistema desconocido</source>
        <translation>未知系统</translation>
    </message>
    <message>
        <source>Todas las plataformas</source>
        <translation>所有平台</translation>
    </message>
    <message>
        <source>Subplataforma desconocida</source>
        <translation>未知子平台</translation>
    </message>
</context>
<context>
    <name>VTarea</name>
    <message>
        <source>Copia completa</source>
        <translation>完整备份</translation>
    </message>
    <message>
        <source>Copia sin herencia</source>
        <translation>不含继承的备份</translation>
    </message>
    <message>
        <source>Copia del sistema</source>
        <translation>系统备份</translation>
    </message>
    <message>
        <source>Ejecutar proceso</source>
        <translation>执行过程</translation>
    </message>
    <message>
        <source>Una sola vez</source>
        <translation>仅一次</translation>
    </message>
    <message>
        <source>Semanal</source>
        <translation>每周</translation>
    </message>
    <message>
        <source>Mensual</source>
        <translation>每月</translation>
    </message>
    <message>
        <source>Periódico</source>
        <translation>定期</translation>
    </message>
</context>
<context>
    <name>VTareaDinamica</name>
    <message>
        <source>día</source>
        <translation>天</translation>
    </message>
    <message>
        <source>días</source>
        <translation>天</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>毫秒</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>毫秒</translation>
    </message>
    <message>
        <source>Necesita una ficha que está en uso: se hará en cuanto quede libre.</source>
        <translation>它需要一条正在使用的记录：一旦空闲就会执行。</translation>
    </message>
    <message>
        <source>Se ha quedado a medias: %1</source>
        <translation>只完成了一部分：%1</translation>
    </message>
    <message>
        <source>No se ha hecho: %1</source>
        <translation>未执行：%1</translation>
    </message>
    <message>
        <source>El servidor no responde: se hará en cuanto responda.</source>
        <translation>服务器没有响应：一旦恢复响应就会执行。</translation>
    </message>
    <message>
        <source>El disco del servidor está lleno: se hará en cuanto haya sitio.</source>
        <translation>服务器磁盘已满：一有空间就会执行。</translation>
    </message>
</context>
<context>
    <name>VTareaRealizada</name>
    <message>
        <source>día</source>
        <translation>天</translation>
    </message>
    <message>
        <source>días</source>
        <translation>天</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>horas</source>
        <translation>小时</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>seg</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>segs</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>mseg</source>
        <translation>毫秒</translation>
    </message>
    <message>
        <source>msegs</source>
        <translation>毫秒</translation>
    </message>
</context>
<context>
    <name>VXmlReader</name>
    <message>
        <source>No se leen entidades externas: %1</source>
        <translation>不读取外部实体：%1</translation>
    </message>
</context>
<context>
    <name>XMLHttpRequestClass</name>
    <message>
        <source>Una cabecera HTTP no puede contener saltos de línea</source>
        <translation>HTTP 标头不能包含换行符</translation>
    </message>
</context>
<context>
    <name>mapChartAnimacion</name>
    <message>
        <source>Ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>网格</translation>
    </message>
    <message>
        <source>Series</source>
        <translation>系列</translation>
    </message>
    <message>
        <source>Todas</source>
        <translation>全部</translation>
    </message>
</context>
<context>
    <name>mapChartModoLeyenda</name>
    <message>
        <source>Oculta</source>
        <translation>隐藏</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>可见</translation>
    </message>
    <message>
        <source>Interactiva</source>
        <translation>交互</translation>
    </message>
</context>
<context>
    <name>mapChartOrden</name>
    <message>
        <source>Ascendente</source>
        <translation>升序</translation>
    </message>
    <message>
        <source>Descendente</source>
        <translation>降序</translation>
    </message>
</context>
<context>
    <name>mapChartOrdenarPor</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Categorías</source>
        <translation>类别</translation>
    </message>
    <message>
        <source>Valores</source>
        <translation>值</translation>
    </message>
</context>
<context>
    <name>mapChartPosicionLeyenda</name>
    <message>
        <source>Arriba</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
</context>
<context>
    <name>mapChartTema</name>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Claro</source>
        <translation>浅色</translation>
    </message>
    <message>
        <source>Azul celúreo</source>
        <translation>天蓝色</translation>
    </message>
    <message>
        <source>Oscuro</source>
        <translation>暗色</translation>
    </message>
    <message>
        <source>Marrón arena</source>
        <translation>沙棕色</translation>
    </message>
    <message>
        <source>Azul NCS</source>
        <translation>NCS 蓝</translation>
    </message>
    <message>
        <source>Alto contraste</source>
        <translation>高对比度</translation>
    </message>
    <message>
        <source>Azul hielo</source>
        <translation>冰蓝色</translation>
    </message>
    <message>
        <source>Verde</source>
        <translation>绿色</translation>
    </message>
</context>
<context>
    <name>mapDockPosicion</name>
    <message>
        <source>Arriba</source>
        <translation>上</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右</translation>
    </message>
</context>
<context>
    <name>mapEjeTipoCategoriaEje</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>日期时间</translation>
    </message>
</context>
<context>
    <name>mapEjeTipoEje</name>
    <message>
        <source>Eje categorías</source>
        <translation>类别轴</translation>
    </message>
    <message>
        <source>Eje valores</source>
        <translation>数值轴</translation>
    </message>
</context>
<context>
    <name>mapSerieModosVisibilidadEtiquetas</name>
    <message>
        <source>Centrado</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Dentro (arriba/horizontal)</source>
        <translation>内部（上/水平）</translation>
    </message>
    <message>
        <source>Dentro (abajo/tangencial)</source>
        <translation>内部（下/切向）</translation>
    </message>
    <message>
        <source>Fuera</source>
        <translation>外部</translation>
    </message>
</context>
<context>
    <name>mapSerieTipoCategoria</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Numérico</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Tiempo</source>
        <translation>日期时间</translation>
    </message>
</context>
<context>
    <name>mapSerieTipoSerie</name>
    <message>
        <source>Líneas</source>
        <translation>折线</translation>
    </message>
    <message>
        <source>Áreas</source>
        <translation>面积</translation>
    </message>
    <message>
        <source>Barras verticales</source>
        <translation>垂直条形</translation>
    </message>
    <message>
        <source>Barras apiladas verticales</source>
        <translation>堆叠垂直条形</translation>
    </message>
    <message>
        <source>Barras porcentuales verticales</source>
        <translation>百分比垂直条形</translation>
    </message>
    <message>
        <source>Barras horizontales</source>
        <translation>水平条形</translation>
    </message>
    <message>
        <source>Barras apiladas horizontales</source>
        <translation>堆叠水平条形</translation>
    </message>
    <message>
        <source>Barras porcentuales horizontales</source>
        <translation>百分比水平条形</translation>
    </message>
    <message>
        <source>Tartas</source>
        <translation>饼图</translation>
    </message>
    <message>
        <source>Puntos</source>
        <translation>散点图</translation>
    </message>
    <message>
        <source>Curvas</source>
        <translation>曲线</translation>
    </message>
    <message>
        <source>Cajas</source>
        <translation>箱形图</translation>
    </message>
</context>
</TS>
